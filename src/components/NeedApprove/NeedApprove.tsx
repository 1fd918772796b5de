/*
 * Shows how many decisions wait for the user and leads to the pages where they are made. The
 * counts come from usePendingApprovals and are matched by key with the entries of approvalConfig,
 * which also supply each tile's look and target. One of three things is drawn: placeholders until
 * a load has ended for the present user, tiles for what waits, or a notice. A press on a tile
 * hands the page a callback that loads the counts again.
 */
import { StyleSheet, View } from 'react-native';
import { useStack } from '@/context/navigation';
import { greys } from '@/theme/greys';
import { CountedTile } from '../CountedTile';
import { type GlyphName, Icon } from '../kit/Icon';
import { Text } from '../Text';
import { TitledCard } from '../TitledCard';
import { approvalConfig } from './approvalConfig';
import { SkeletonGrid } from './SkeletonGrid';
import { usePendingApprovals } from './usePendingApprovals';

type Props = {
  /** Makes it a block of its own, with a heading. */
  showTitle?: boolean;
  /** Before a page opens. */
  onClose?: () => void;
};

/** A tile for each kind of approval that waits for the user, and the way to the page that decides it. */
export function NeedApprove({ showTitle = true, onClose }: Props) {
  const navigation = useStack();
  const { counts, isLoading, hasCounts, load } = usePendingApprovals();
  // A count that has not arrived is treated as zero: { absen: 2, cuti: 0, tar: 0 } leaves just the
  // absen entry, since izin and the others are undefined.
  const waiting = approvalConfig.filter(({ key }) => (counts[key] ?? 0) > 0);

  function open(screen: (typeof approvalConfig)[number]['screen']) {
    onClose?.();
    navigation.navigate(screen, { goHome: () => void load() });
  }

  // Later loads for the same user leave isLoading false, so the tiles stay in place meanwhile.
  const content = isLoading ? (
    <SkeletonGrid />
  ) : waiting.length > 0 ? (
    <View style={styles.grid}>
      {waiting.map((kind) => (
        <View key={kind.key} style={styles.tile}>
          <CountedTile
            look={kind}
            label={kind.label}
            count={String(counts[kind.key])}
            onPress={() => open(kind.screen)}
          />
        </View>
      ))}
    </View>
  ) : (
    <Notice {...(hasCounts ? allClear : notLoaded)} />
  );
  if (!showTitle) return content;
  return (
    <TitledCard title="Approval List" style={styles.card}>
      <View style={styles.room}>{content}</View>
    </TitledCard>
  );
}

type NoticeProps = { icon: GlyphName; title: string; text: string };

const allClear: NoticeProps = {
  icon: 'check-circle-outline',
  title: 'All Clear!',
  text: 'You have no pending approvals at the moment.',
};
/**
 * Also what a user with an empty nrp gets when no tile is left: nothing is fetched then, yet the
 * load counts as ended.
 */
const notLoaded: NoticeProps = {
  icon: 'cloud-off-outline',
  title: 'Belum dapat dimuat',
  text: 'Periksa jaringan Anda, lalu buka halaman ini lagi.',
};

const Notice = ({ icon, title, text }: NoticeProps) => (
  <View style={styles.notice}>
    <View style={styles.circle}>
      <Icon name={icon} size={40} color={greys.mark} />
    </View>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { marginVertical: 8 },
  room: { minHeight: 170 }, // of two rows, while they load and when there are fewer
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: -8 },
  tile: { width: '25%' },
  notice: { minHeight: 170, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  circle: {
    width: 72,
    height: 72,
    marginBottom: 12,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: greys.fill,
  },
  title: { fontSize: 16, fontWeight: '600', color: greys.title },
  text: { textAlign: 'center', fontSize: 13, color: greys.label },
});
