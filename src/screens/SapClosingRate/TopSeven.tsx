/*
 * Ranks what the reports name by category, location or department, each row with a label, bars and
 * a share. Three thin components bring their own list into a common shape of label and counts, and
 * TopSeven draws what toTopSeven makes of it. The position in counts carries meaning: it picks the
 * bar's colour and the spoken word.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/kit';
import type { ReportSummary } from '@/services/safetyAnalytics';
import { inFull } from '@/utils/figures';
import { BAR_ROOM, type Counted, departmentLabel, toTopSeven } from './closingRate';
import { useCardSize } from './useCardSize';

/**
 * List ties the type of name to one list of the summary, so a location list can't be handed to
 * ShowCategory.
 */
type Props<List extends keyof ReportSummary> = { name: ReportSummary[List]; title: string };

/**
 * Labels are cut to 40 characters here and to 60 for locations, which bounds how many lines a row
 * can take.
 */
export const ShowCategory = ({ name, title }: Props<'kategori'>) => (
  <TopSeven
    title={title}
    list={name.map(({ name, frequency }) => ({ label: name.slice(0, 40), counts: [frequency] }))}
  />
);

export const ShowLocation = ({ name, title }: Props<'location'>) => (
  <TopSeven
    title={title}
    list={name.map(({ location, frequency }) => ({ label: location.slice(0, 60), counts: [frequency] }))}
  />
);

/**
 * Closed has to come first: colorOf and toWords both go by that order.
 */
export const ShowDept = ({ name, title }: Props<'department'>) => (
  <TopSeven
    title={title}
    list={name.map(({ dept, open, close }) => ({ label: departmentLabel(dept), counts: [close, open] }))}
  />
);

/** What the reports name most. Of a department, what has been closed comes before what is open. */
function TopSeven({ title, list }: { title: string; list: Counted[] }) {
  const { width, rowWidth } = useCardSize();
  const { fontScale } = useWindowDimensions(); // the shares stay in one line, and the bars begin below each other
  // The label may shrink below its 70% of the card, while the bars keep a fixed room, so short and
  // long bars leave the share in the same place. The share's room grows with the font scale.
  return (
    <View style={[styles.block, { width: rowWidth }]}>
      <Text role="heading" aria-level={3} style={styles.heading}>{`Top 7 ${title}`}</Text>
      {toTopSeven(list).map(({ label, counts, bars, share }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two may share their label, and a list comes whole
        <View key={place} accessible style={styles.row}>
          <Text style={[styles.label, { width: width * 0.7 }]}>{label}</Text>
          <View role="img" aria-label={toWords(counts)} style={styles.bars}>
            {bars.map((length, part) => (
              <View key={colorOf[part]} style={{ width: length, height: 5, backgroundColor: colorOf[part] }} />
            ))}
          </View>
          <Text style={[styles.share, { minWidth: (width / 10) * fontScale }]}>{share}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * By position in counts: the first for a single count or what is closed, the second for what is
 * open. The colours also serve as keys, so they must differ.
 */
const colorOf = ['#40739e', '#dcdde1'];

/**
 * One count reads like "12 laporan", two like "8 selesai, 4 terbuka". The test is for undefined,
 * which means that there is no second count.
 */
function toWords(counts: number[]) {
  const [first, open] = counts.map(inFull);
  return open === undefined ? `${first} laporan` : `${first} selesai, ${open} terbuka`;
}

const styles = StyleSheet.create({
  block: { gap: 6, marginTop: 8 },
  heading: { fontSize: 14, fontWeight: '600' },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1, paddingRight: 6, fontSize: 11 },
  bars: { flexDirection: 'row', width: BAR_ROOM },
  share: { fontSize: 10, textAlign: 'right' },
});
