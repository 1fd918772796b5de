/*
 * Shows two sections, shares and dividends, from lists that are already in the app's store; it
 * requests nothing itself. Each record is first turned into an object whose keys are the captions,
 * and `Section` then draws any such object without knowing what it holds.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow, Card, LabelledValue, NoData, ScrollView, SectionHeader, StatusBand } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { textOf } from '@/utils/reply';
import { AppExt } from '@/utils/rupiah';

/** The employee's shares in the company and what they have paid, as the home page has loaded them. */
export default function SahamHistory() {
  const { navigate } = useStack();
  // The inset is added to the usual 16, so the last card can be scrolled clear of the system bar:
  // an inset of 34 gives 50.
  const { bottom } = useSafeAreaInsets();
  const wallpaper = useApp((app) => app.wallpaper);
  const nama = useApp((app) => app.userData.nama);
  const saham = useApp((app) => app.saham);
  const dividen = useApp((app) => app.dividen);
  // The wallpaper comes before the scroll view and therefore lies behind it. An amount whose text
  // is empty is shown as "- lembar", so the line never lacks a value.
  return (
    <View role="main" style={styles.page}>
      <StatusBand color="#0F4C75" />
      <Image source={wallpaper} accessibilityLabel="" style={styles.wallpaper} />
      <ScrollView contentContainerStyle={{ gap: 16, paddingBottom: bottom + 16 }}>
        <View style={styles.header}>
          <BackArrow title="Kepemilikan Saham" ke="Home" onKeyPress={navigate} />
        </View>
        <Section
          title="Data Saham"
          blocks={saham.map(({ nrp, company, juml }) => ({
            Nama: nama,
            NRP: nrp,
            Perusahaan: company,
            'Jumlah Saham': `${textOf(juml) || '-'} lembar`,
          }))}
        />
        <Section
          title="Histori Dividen"
          blocks={dividen.map(({ tgl, nominal }) => ({
            Tanggal: tgl,
            'Nilai Dividen': AppExt.toRupiah(nominal, 'Rp.'),
          }))}
        />
      </ScrollView>
    </View>
  );
}

/**
 * Each block maps captions to values, and its lines appear in the order in which the keys were
 * written. An empty `blocks` leaves the title standing with the empty notice under it.
 */
type SectionProps = { title: string; blocks: Record<string, unknown>[] };

/** On white: no text can be read on all colours of the wallpaper. */
const Section = ({ title, blocks }: SectionProps) => (
  <Card role="region" aria-label={title} style={styles.section}>
    <SectionHeader title={title} containerStyle={styles.title} />
    {blocks.map((block, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the lists are only ever replaced
      <View key={place} style={styles.block}>
        {Object.entries(block).map(([label, value]) => (
          <LabelledValue key={label} label={label} value={value} />
        ))}
      </View>
    ))}
    {!blocks.length && <NoData />}
  </Card>
);

/**
 * The wallpaper is positioned absolutely, so it takes no room in the column and the scroll view
 * starts right below the status band.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  wallpaper: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' }, // or it would have its own size
  header: { paddingBottom: 12, backgroundColor: colors.white },
  section: { marginHorizontal: 16 },
  title: { marginBottom: 0 },
  block: { gap: 8, paddingTop: 16, borderTopWidth: 1, borderTopColor: greys.line },
});
