/*
 * Loads the inspections of the signed-in employee and draws each as a plain row, with a round
 * button below that opens the page for a new one. The result of useLoad goes whole to
 * LoadedContent, which wraps either the list or NoHistory. The rows have no press handler.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import {
  BackArrowPage,
  Icon,
  ListItem,
  LoadedContent,
  NoHistory,
  ScrollView,
  StyledButton,
  useLoad,
} from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { fetchOlderInspections } from '@/services/hse/safetyReports';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { materialTheme } from '@/theme/themes';
import { failureText } from '@/utils/failure';
import { textOf } from '@/utils/reply';

/** The inspections of the signed-in employee by number and date alone. The page "Inspection" shows them whole. */
export default function InspeksiK3History() {
  const { navigate } = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  // nrp is listed as a dependency because the request is made with it; another employee means
  // another load.
  const inspections = useLoad(() => fetchOlderInspections(nrp), [nrp], {
    reloadsOnReturn: 'anew',
    retriesInPlace: true,
    onFailure: (failure) => alert(`terjadi kesalahan: ${failureText(failure)}`),
  });

  // The check of length covers missing data and an empty list at once: both take the NoHistory
  // branch. nestedScrollEnabled lets the list scroll on Android inside a parent that scrolls, too.
  return (
    <BackArrowPage
      title="Inspection History"
      ke="Home"
      onKeyPress={(home) => navigate(home)}
      contentContainerStyle={styles.page}
    >
      <LoadedContent {...inspections}>
        {inspections.data?.length ? (
          <ScrollView nestedScrollEnabled style={styles.list}>
            {inspections.data.map(({ id, inspeksi_date }, position) => (
              <ListItem
                // biome-ignore lint/suspicious/noArrayIndexKey: a row keeps nothing
                key={position}
                title={textOf(id)}
                description={`Tgl : ${textOf(inspeksi_date)}`}
                style={styles.row}
              />
            ))}
          </ScrollView>
        ) : (
          <NoHistory />
        )}
      </LoadedContent>
      <View style={styles.foot}>
        <StyledButton aria-label="Buat laporan" onPress={() => navigate('InspeksiK3')} style={styles.add}>
          <Icon name="plus" size={24} color={colors.white} />
        </StyledButton>
      </View>
    </BackArrowPage>
  );
}

/**
 * The list takes 60 percent of the window's height, so 480 of 800, and scrolls within that while
 * the button stays beneath it. The height is read once, when the module loads. A radius of 25 on a
 * 50 by 50 button makes it a circle.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 0 },
  list: { flexGrow: 0, height: Dimensions.get('window').height * 0.6, marginHorizontal: 16 },
  row: { paddingVertical: 10, borderBottomWidth: 1, borderBottomColor: greys.line },
  foot: { alignItems: 'flex-end' },
  add: { width: 50, height: 50, margin: 25, borderRadius: 25, backgroundColor: materialTheme.colors.primary },
});
