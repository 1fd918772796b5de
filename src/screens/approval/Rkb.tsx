/*
 * Lists the goods requests that are approved on a page outside the application. The rows are
 * loaded for the user's nrp, and each card hands its url to openLinkOutside when Open is pressed.
 * No decision is taken or sent from here, so the screen holds no state beyond the load.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Card,
  Icon,
  LabelledValue,
  LoadingIndicator,
  PageContainer,
  StyledButton,
  Text,
  useLoad,
} from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { siteNameOf } from '@/context/useSites';
import { fetchRkbLinks, type RkbApprovalLink } from '@/services/approval/goodsRequests';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { describeFailure } from '@/utils/failure';
import { textOf } from '@/utils/reply';
import { ApprovalCards } from './ApprovalCards';
import { openLinkOutside } from './openLinkOutside';
import { RkbBadge } from './RkbBadge';

/** The goods requests that wait for the user at the site itself. Each is decided on its own page, outside. */
export default function RkbScreen() {
  const { goBack } = useStack();
  const nrp = useApp(({ userData }) => userData.nrp);
  // Comes from the application's state and not from the reply, so all cards bear the same site.
  const siteName = useApp(siteNameOf);
  // The nrp is the only dependency because it is all that the fetch takes. A change of site name
  // redraws the badges without a new load; if the fetch ever takes the site, it must be added to
  // this array as well. Unlike ListRkb, no reload is asked for on return.
  const { data, isLoading } = useLoad(() => fetchRkbLinks(nrp), [nrp], {
    // The failure is logged and not shown. The indicator below follows isLoading alone, so it says
    // nothing about how the load ended.
    onFailure: (failure) => console.error('Error fetching RKB list:', describeFailure(failure)),
  });
  return (
    <PageContainer title="RKB" onBack={goBack}>
      <ApprovalCards
        data={data}
        renderItem={({ item }) => <LinkCard request={item} siteName={siteName} />}
        ListEmptyComponent={isLoading ? LoadingIndicator : undefined}
      />
    </PageContainer>
  );
}

/**
 * The memo compares the request and the site name, so a card is drawn again only when one of them
 * changes. RkbBadge picks its colours by the first word, and "Site" is not among the words it
 * knows, so this badge takes the blue look whatever the status is. The status itself stands as
 * plain text among the values.
 */
const LinkCard = memo(({ request, siteName }: { request: RkbApprovalLink; siteName: string }) => (
  <Card style={styles.card}>
    <RkbBadge text={`Site ${siteName}`} />
    <View style={styles.heading}>
      <Icon name="chevron-right" size={28} color={colors.primary} />
      <View style={styles.texts}>
        <Text role="heading" aria-level={2} style={styles.title}>
          Approval RKB
        </Text>
        <Text style={styles.text}>{textOf(request.no_document)}</Text>
      </View>
    </View>
    <Text style={styles.section}>Informasi Pengajuan</Text>
    <View>
      <Text style={styles.name}>{`${textOf(request.nama)} (${textOf(request.nrp)})`}</Text>
      <Text style={styles.text}>{textOf(request.posisi)}</Text>
    </View>
    <View style={styles.values}>
      <LabelledValue label="Jumlah Item :" value={request.jumlah_item} />
      <LabelledValue label="Status :" value={request.status} />
    </View>
    <StyledButton onPress={() => openLinkOutside(textOf(request.url))} style={styles.button}>
      <Text style={styles.label}>Open</Text>
    </StyledButton>
  </Card>
));

/**
 * The texts take the width that the icon leaves, so a long document number wraps beside it instead
 * of pushing past the edge of the card.
 */
const styles = StyleSheet.create({
  card: { gap: 10 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: -6 },
  texts: { flex: 1 },
  title: { fontSize: 17, fontWeight: '700', color: greys.title },
  section: { fontSize: 13, fontWeight: '600', color: greys.label },
  name: { fontSize: 15, fontWeight: '600', color: greys.title },
  text: { fontSize: 13, color: greys.text },
  values: { gap: 4 },
  button: { minHeight: 48, marginTop: 4, borderRadius: 12, backgroundColor: tailwindColors.red600 },
  label: { fontSize: 15, fontWeight: '600', color: colors.white },
});
