import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusBadge, Text, TextInput } from '@/components/kit';
import { cardShadow } from '@/theme/cardShadow';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

export type DarCardData = readonly [
  number: number,
  tanggal: string,
  awal: string,
  akhir: string,
  jenis_wo: string,
  unit: string,
  aktifitas: string,
  durasi: string,
  status: string,
];

const statusColors: Record<string, string> = { Approved: '#218c74', Rejected: 'red' };

/** 07:05 of 07:05:30 */
const toMinute = (time: string) => time.slice(0, 5) || '-';

/** One report, and how it has been decided. */
export const DarCard = memo(({ data }: { data: DarCardData }) => {
  const [number, tanggal, awal, akhir, jenis_wo, unit, aktifitas, durasi, status] = data;
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Text style={styles.number}>{number}</Text>
        <Text style={styles.date}>{tanggal || '-'}</Text>
        <Text style={styles.time}>{toMinute(awal)}</Text>
        <Text style={styles.time}>{toMinute(akhir)}</Text>
        <StatusBadge
          label={status}
          color={colors.white}
          backgroundColor={statusColors[status] ?? 'grey'}
          style={styles.badge}
          labelStyle={styles.status}
        />
      </View>
      <View style={[styles.line, styles.work]}>
        <Text style={styles.text}>{jenis_wo}</Text>
        <Text style={styles.text}>{unit}</Text>
        <Text style={styles.duration}>{durasi}</Text>
      </View>
      <TextInput readOnly multiline aria-label="Aktivitas" value={aktifitas} inputStyle={styles.text} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: 10, padding: 12, borderRadius: 16, backgroundColor: colors.white, boxShadow: cardShadow },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  number: {
    minWidth: 28,
    paddingHorizontal: 4,
    borderWidth: 1.5,
    borderColor: colors.darkOrange,
    borderRadius: 14,
    fontSize: 13,
    lineHeight: 25,
    fontWeight: '600',
    textAlign: 'center',
    color: greys.title,
  },
  date: { fontSize: 13, fontWeight: '600', color: greys.title },
  time: { fontSize: 13, color: greys.text },
  badge: { marginLeft: 'auto', paddingHorizontal: 8 },
  status: { fontSize: 13 },
  work: { justifyContent: 'center' },
  text: { fontSize: 14, color: greys.text },
  duration: { fontSize: 14, fontWeight: '700', color: colors.darkOrange },
});
