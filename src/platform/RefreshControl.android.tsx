/*
 * Gives the system's pull-to-refresh the theme's colours, which the caller's own props override.
 */
import { type RefreshControlProps, RefreshControl as SystemControl } from 'react-native';
import { colors } from '@/theme/colors';

export const RefreshControl = (props: RefreshControlProps) => (
  <SystemControl colors={[colors.primary]} progressBackgroundColor={colors.white} {...props} />
);
