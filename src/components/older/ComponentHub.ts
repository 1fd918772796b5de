/** The older component set by its names. It only re-exports, and its members import their siblings directly. */

export { ErrorData } from '@/components/kit/ErrorData';
export { Sheet as RBSheet } from '@/components/kit/Sheet';
export { LoadingIndicator } from '@/components/LoadingIndicator';
export { MenuContents } from '@/components/MenuContents';
export { NeedApprove } from '@/components/NeedApprove';
export { Snackbar } from '@/components/Snackbar';
export { StyledButton } from '@/components/StyledButton';
export { BackArrow } from '../kit/BackArrow';
export { BackChevron } from '../kit/BackChevron';
export { BlinkingText } from '../kit/BlinkingText';
export { Divider } from '../kit/Divider';
export { AutoResizeCard } from '../kit/keypad/AutoResizeCard';
export { KeypadKey as Button } from '../kit/keypad/KeypadKey';
export { NumericInput } from '../kit/keypad/NumericInput';
export { Volume } from '../kit/keypad/Volume';
export { ListItem } from '../kit/ListItem';
export { NoData } from '../kit/NoData';
export { InputBox } from '../kit/pickers/InputBox';
export { InputOption } from '../kit/pickers/InputOption';
export { EquipmentList } from '../kit/recordPicker/EquipmentList';
export { ForemanList, GlList } from '../kit/recordPicker/ForemanList';
export { RosterList } from '../kit/recordPicker/RosterList';
export { ReportBreakdownDialog } from '../repair/ReportBreakdownDialog';
export { ShowSapHistory } from '../ShowSapHistory';
export { BarCart as BarChart } from './demo/BarCart';
export { Bounce } from './demo/Bounce';
export { History } from './demo/History';
export { MindBlow } from './demo/MindBlow';
export { PersonalData } from './demo/PersonalData';
export { FillForm } from './FillForm';
export { ChangeActivityDialog, HmStartDialog } from './hmStart/HmStartDialog';
export { Pulse } from './hmStart/Pulse';
export { ImageMenuItem } from './ImageMenuItem';
export {
  PendingComponent as ProdtyChart,
  PendingComponent as WaterfallChart,
} from './PendingComponent';
export { Row } from './Row';
export { Alat } from './recordPicker/Alat';
export { ManpowerList } from './recordPicker/ManpowerList';
export { SearchableList } from './recordPicker/SearchableList';
export { SendDataDialog } from './SendDataDialog';
export { DoughnutChart } from './sap/DoughnutChart';
export { PieChart } from './sap/PieChart';
export { SAPMenu } from './sap/SAPMenu';
export { SapDashboard } from './sap/SapDashboard';
export { TextField } from './TextField';
export { TimePicker } from './TimePicker';
export { UserContents } from './UserContents';
