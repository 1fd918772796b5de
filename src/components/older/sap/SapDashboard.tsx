import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { getSafetyTargets } from '@/context/safetyTargets';
import { PieChart } from './PieChart';

/** How many tiles the first row has. The others share the second one. */
const FIRST_ROW = 4;

type Props = {
  /** "month" up to today; anything else is the year. */
  period?: string;
};

/** What the employee has achieved of each plan, and the way to the reports. */
export function SapDashboard({ period }: Props) {
  const { navigate } = useStack();
  const { figures, rate, ...employee } = useApp((app) => ({
    figures: period === 'month' ? app.sapMtd : app.sapYtd,
    rate: period === 'month' ? app.atrMtd : app.atrYtd,
    userData: app.userData,
    siteId: app.siteId,
  }));
  const attendance = {
    label: 'ATR',
    actual: Number.parseFloat(String(rate)) || 0,
    plan: 100,
    screen: 'Absensi',
  } as const;
  const shown = [...getSafetyTargets(employee, figures), attendance].filter(({ plan }) => plan > 0);
  return (
    <View>
      {[shown.slice(0, FIRST_ROW), shown.slice(FIRST_ROW)].map((row, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the two rows never move
        <View key={place} style={styles.row}>
          {row.map(({ label, actual, plan, screen }) => (
            <Pressable
              key={label}
              role="button"
              onPress={() => navigate(screen)}
              style={({ pressed }) => [styles.slot, pressed && styles.pressed]}
            >
              <View style={styles.disc}>
                <PieChart achieved={(actual * 100) / plan} plan={plan} />
              </View>
              <Text style={styles.label}>{label}</Text>
            </Pressable>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  /** Five of them fit on a narrow phone as well. */
  slot: { flexShrink: 1, alignItems: 'center', width: 70 },
  pressed: { opacity: 0.7 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 46,
    height: 46,
    marginHorizontal: 7,
    marginVertical: 12,
    borderRadius: 23,
    backgroundColor: '#d1d8e0',
  },
  label: { fontSize: 9, fontWeight: 'bold', textAlign: 'center', color: '#40739e' },
});
