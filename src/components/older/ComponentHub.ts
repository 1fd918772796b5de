/** The older component set by its names. It only re-exports, and its members import their siblings directly. */

export { ErrorData } from '@/components/kit/ErrorData';
export { Sheet as RBSheet } from '@/components/kit/Sheet';
export { LoadingIndicator } from '@/components/LoadingIndicator';
export { MenuContents } from '@/components/MenuContents';
export { NeedApprove } from '@/components/NeedApprove';
export { Snackbar } from '@/components/Snackbar';
export { StyledButton } from '@/components/StyledButton';
export { BackArrow } from './BackArrow';
export { BackChevron } from './BackChevron';
export { BlinkingText } from './BlinkingText';
export { Divider } from './Divider';
export { BarCart as BarChart } from './demo/BarCart';
export { Bounce } from './demo/Bounce';
export { History } from './demo/History';
export { MindBlow } from './demo/MindBlow';
export { PersonalData } from './demo/PersonalData';
export { ChangeActivityDialog, HmStartDialog } from './hmStart/HmStartDialog';
export { Pulse } from './hmStart/Pulse';
export { ImageMenuItem } from './ImageMenuItem';
export { KeypadKey as Button } from './KeypadKey';
export { AutoResizeCard } from './keypad/AutoResizeCard';
export { NumericInput } from './keypad/NumericInput';
export { Volume } from './keypad/Volume';
export { ListItem } from './ListItem';
export { NoData } from './NoData';
export {
  PendingComponent as ProdtyChart,
  PendingComponent as WaterfallChart,
} from './PendingComponent';
export { FillForm } from './pickers/FillForm';
export { InputBox } from './pickers/InputBox';
export { InputOption } from './pickers/InputOption';
export { Row } from './Row';
export { Alat } from './recordPicker/Alat';
export { EquipmentList } from './recordPicker/EquipmentList';
export { ForemanList, GlList } from './recordPicker/ForemanList';
export { ManpowerList } from './recordPicker/ManpowerList';
export { RosterList } from './recordPicker/RosterList';
export { SearchableList } from './recordPicker/SearchableList';
export { ReportBreakdownDialog } from './repair/ReportBreakdownDialog';
export { SendDataDialog } from './SendDataDialog';
export { ShowSapHistory } from './ShowSapHistory';
export { DoughnutChart } from './sap/DoughnutChart';
export { PieChart } from './sap/PieChart';
export { SAPMenu } from './sap/SAPMenu';
export { SapDashboard } from './sap/SapDashboard';
export { TextField } from './TextField';
export { TimePicker } from './TimePicker';
export { UserContents } from './UserContents';
