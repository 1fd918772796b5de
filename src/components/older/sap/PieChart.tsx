import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';

type Props = {
  /** In percent. Without a plan it says nothing. */
  achieved: number;
  plan: number;
};

/** 90.4 is read as 90, and has the colour of more than 90. */
function colorOf(achieved: number) {
  if (achieved > 90) return 'black';
  return achieved > 75 ? '#006266' : '#b33939';
}

/** How much of a plan has been achieved. */
export const PieChart = ({ achieved, plan }: Props) => (
  <View style={[styles.tile, plan !== 0 && styles.planned]}>
    {plan !== 0 && (
      <Text style={[styles.number, { color: colorOf(achieved) }]}>
        {Math.round(achieved)}
        <Text style={styles.sign}>%</Text>
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', width: 50, height: 50, borderRadius: 23 },
  planned: { borderWidth: 0.5, borderColor: '#ced6e0' },
  number: { fontSize: 11, fontWeight: 'bold' },
  sign: { fontSize: 7, fontWeight: '400', color: 'black' },
});
