/*
 * Centres a spinner on a white disc in the space its parent gives it.
 */
import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';

type Props = Pick<ActivityIndicatorProps, 'size'>;

/** Stands in the place of what is being loaded. */
export const LoadingIndicator = ({ size = 'large' }: Props) => (
  <View style={styles.fill}>
    <View style={styles.disc}>
      <ActivityIndicator size={size} color={colors.primary} accessibilityLabel="Memuat" />
    </View>
  </View>
);

/**
 * The 80 appended to the shadow's colour is an opacity of about half; `colors.black` must be a
 * six-digit hex value for it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  disc: { padding: 6, borderRadius: 100, backgroundColor: colors.white, boxShadow: `0 4px 10px ${colors.black}80` },
});
