import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { dateTimePicker } from '@/platform/dateTimePicker';
import { colors } from '@/theme/colors';
import { _getTanggal, toDay } from '@/utils/date';

type Props = {
  /** Days like 2026-03-02. */
  beginDate: string;
  endDate: string;
  beginDateConfirm: (tanggal: string) => void;
  endDateConfirm: (tanggal: string) => void;
  /** What the boxes show of their days, if not all. */
  format?: (tanggal: string) => string;
  /** Of the button that loads the period: picking a day alone loads nothing. */
  label: string;
  onPress: () => void;
};

/** The first and the last day of what a page shows. */
export function PeriodRow({
  beginDate,
  endDate,
  beginDateConfirm,
  endDateConfirm,
  format = (tanggal) => tanggal,
  label,
  onPress,
}: Props) {
  const [lastPicked, setLastPicked] = useState('');
  const boxOf = (name: string, tanggal: string, confirm: (tanggal: string) => void) => {
    const pick = async () => {
      const day = await dateTimePicker.pick({ mode: 'date', value: toDay(tanggal) });
      if (!day) return;
      setLastPicked(name);
      confirm(_getTanggal(day));
    };
    return (
      <StyledButton
        aria-label={`${name}, ${format(tanggal)}`}
        rippleColor={colors.almostTransparentBlack}
        onPress={pick}
        style={[styles.box, name === lastPicked ? styles.periodBoxActive : styles.periodBox]}
      >
        <Text style={styles.date}>{format(tanggal)}</Text>
      </StyledButton>
    );
  };
  return (
    <View style={styles.row}>
      {boxOf('Dari', beginDate, beginDateConfirm)}
      <StyledButton onPress={onPress} style={styles.executeBox}>
        <Text style={styles.label}>{label}</Text>
      </StyledButton>
      {boxOf('Sampai', endDate, endDateConfirm)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 10, paddingHorizontal: 16 },
  box: { flex: 1, minHeight: 44, paddingHorizontal: 2, borderWidth: 1, borderRadius: 12 },
  periodBox: { borderColor: colors.forestBlue, backgroundColor: colors.elusiveblue },
  periodBoxActive: { borderColor: colors.kw7orange, backgroundColor: colors.kw7orange },
  date: { flexShrink: 1, fontSize: 13, fontWeight: '600', textAlign: 'center', color: colors.black },
  executeBox: { minWidth: 80, borderRadius: 12, backgroundColor: colors.red },
  label: { fontSize: 14, fontWeight: '700', color: colors.white },
});
