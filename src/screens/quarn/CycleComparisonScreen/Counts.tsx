import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import type { Verdict } from './comparison';

type Props = {
  dravik: number;
  compared: number;
  compareName: string;
  compareColor: string;
  verdict: Verdict;
};

/** The cycles of both sources, and how they compare. For the eye: what holds it says it in its name. */
export const Counts = ({ dravik, compared, compareName, compareColor, verdict }: Props) => (
  <View aria-hidden style={styles.counts}>
    <Badge color="#2980b9" text={`DRAVIK ${dravik}`} />
    <Text style={styles.sign}>:</Text>
    <Badge color={compareColor} text={`${compareName} ${compared}`.trim()} />
    <Text style={styles.sign}>→</Text>
    <Badge color={verdict.color} text={`𝑟 ${verdict.text}`} />
  </View>
);

/** White can't be read on them in the sun. */
const paleColors = ['#ff9f43', '#e17055', '#00b894'];

const Badge = ({ color, text }: { color: string; text: string }) => (
  <Text style={[styles.badge, { backgroundColor: color }, paleColors.includes(color) && styles.dark]}>{text}</Text>
);

const styles = StyleSheet.create({
  counts: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, alignItems: 'center', gap: 4 },
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 12,
    fontWeight: 'bold',
    color: colors.white,
  },
  dark: { color: greys.title },
  sign: { fontSize: 12, color: greys.label },
});
