/*
 * Shows the car held under the programme: its name, plate and status, then how much of its period
 * is left, then a menu of related entries. All figures come from one sample record. From it
 * remainingOf derives the total in months and a percentage, which feed the text and the meter.
 */
import { StyleSheet, View } from 'react-native';
import { Card, Icon, type MenuItem, MenuRow, menuCard, StatusBadge, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { AppExt } from '@/utils/rupiah';
import { COPBody, COPPage } from './COPPage';
import { remainingOf } from './figures';
import { look } from './look';
import { MOCK_MY_CAR } from './sampleData';

/**
 * Picked from the kit's own type, so a change to these fields there shows up here when the types
 * are checked.
 */
type Link = Pick<MenuItem, 'icon' | 'label' | 'onPress'>;

/**
 * The rows appear in this order, and the last one is told so by its position, so entries can be
 * added or moved freely. The labels double as React keys and have to differ from one another.
 */
const links: Link[] = [
  { icon: 'calendar-month-outline', label: 'Jadwal Cicilan / Tenor' },
  { icon: 'file-document-outline', label: 'Dokumen (PB & SK)' },
  { icon: 'card-account-details-outline', label: 'Detail Unit & Surat' },
  { icon: 'calculator', label: 'Simulasi Terminasi' },
];

/**
 * Taking isLast out first leaves just the menu fields in link, which then serves whole as the
 * item. The colours are set here so that each row gets the programme's blue.
 */
const LinkRow = ({ isLast, ...link }: Link & { isLast: boolean }) => (
  <MenuRow item={link} isLast={isLast} iconColor={look.blue} iconBackgroundColor={look.tint} />
);

/** The programme's car that the employee holds. */
export default function COPMyCar() {
  const { name, plate, status, monthsRemaining, bookValue } = MOCK_MY_CAR;
  // The same percent sets the width of the bar and the value read out for the meter, so the drawn
  // and the spoken figure agree. It has to lie between 0 and 100, the range the meter declares. A
  // percent of 60 fills 60 percent of the track, and the fill stands for the time left, not the
  // time used.
  const { total, percent } = remainingOf(MOCK_MY_CAR);
  return (
    <COPPage title="Mobil Saya" subtitle="Unit COP aktif kamu">
      <COPBody>
        <Card style={styles.car}>
          <View style={styles.picture}>
            <Icon name="car" size={56} color={look.blue} />
          </View>
          <Text role="heading" aria-level={2} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.plate}>{plate}</Text>
          <StatusBadge label={status} icon="record" color="#047857" backgroundColor="#D1FAE5" />
        </Card>
        <Card style={styles.period}>
          <Text style={styles.caption}>Sisa masa COP</Text>
          <Text style={styles.months}>
            {monthsRemaining} <Text style={styles.total}>{`/ ${total} bulan`}</Text>
          </Text>
          <View
            role="meter"
            aria-label="Sisa masa COP"
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={percent}
            style={styles.track}
          >
            <View style={[styles.rest, { width: `${percent}%` }]} />
          </View>
          <Text style={styles.caption}>{`Nilai buku: ${AppExt.toRupiah(bookValue, 'Rp')}`}</Text>
        </Card>
        <View style={menuCard}>
          {links.map((link, position) => (
            <LinkRow key={link.label} {...link} isLast={position === links.length - 1} />
          ))}
        </View>
      </COPBody>
    </COPPage>
  );
}

/**
 * The track hides its overflow so that a very short fill is still cut to the rounded ends. Radii
 * are half the height here, 5 of 10 for the track and 48 of 96 for the picture, and have to change
 * along with the sizes.
 */
const styles = StyleSheet.create({
  car: { alignItems: 'center', gap: 6, paddingVertical: 20 },
  picture: {
    width: 96,
    height: 96,
    marginBottom: 6,
    borderRadius: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: look.tint,
  },
  name: { fontSize: 18, fontWeight: '700', textAlign: 'center', color: greys.title },
  plate: { marginBottom: 4, fontSize: 14, letterSpacing: 1, color: greys.text },
  period: { gap: 8 },
  caption: { fontSize: 13, color: greys.muted },
  months: { fontSize: 30, lineHeight: 38, fontWeight: '700', color: greys.title },
  total: { fontSize: 15, fontWeight: '500', color: greys.muted },
  track: { overflow: 'hidden', height: 10, borderRadius: 5, backgroundColor: greys.line },
  rest: { height: '100%', borderRadius: 5, backgroundColor: look.blue },
});
