import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '@/theme/colors';

type Props = ViewProps & { isLocked: boolean };

/** While it is locked, what lies in it can be read but not touched. */
export const Lockable = ({ isLocked, children, ...props }: Props) => (
  <View {...props} aria-hidden={isLocked}>
    {children}
    {isLocked && <View style={styles.veil} />}
  </View>
);

const styles = StyleSheet.create({ veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.disableWhite } });
