import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarStyle } from 'expo-status-bar';

/** Colours the system's status bar while its page is in front. Tabs stay mounted, so each sets its own. */
export const FocusedStatusBar = ({ style }: { style: StatusBarStyle }) =>
  useIsFocused() && <StatusBar style={style} animated />;
