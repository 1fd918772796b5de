/*
 * Draws the grid of pinned services on the home page, closed by a tile that leads to the full
 * list. The stored ids are matched with the catalogue for this user, so a pinned service that the
 * user may not see is left out. Tiles either navigate or open one of two sheets that this
 * component owns, and two of them carry a count of waiting work. The pinned ids are read again
 * when the page regains focus.
 */
import { useCallback, useMemo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CountedTile } from '@/components/CountedTile';
import { HelpCenterModal } from '@/components/HelpCenterModal';
import { Icon } from '@/components/kit/Icon';
import { Text } from '@/components/Text';
import { TitledCard } from '@/components/TitledCard';
import { getShowDevMenu, getShowWfaMenu } from '@/context/employee';
import { useStack } from '@/context/navigation';
import { useOnFocus } from '@/context/useOnFocus';
import { ApprovalModal } from './ApprovalModal';
import { resolveTile } from './quickAccess/quickAccessTile';
import { useQuickAccess } from './quickAccess/useQuickAccess';
import { getServiceItemsMap, useCatalogueContext } from './serviceCatalogue';
import { useApprovalCount } from './useApprovalCount';
import { usePendingDocuments } from './usePendingDocuments';

/**
 * It has the look of a resolved tile but no `onPress`, which is added where `navigation` is at
 * hand. It is never looked up in the catalogue, so it shows for everyone.
 */
const more = {
  id: 'more',
  label: 'More',
  shortLabel: 'More',
  icon: 'dots-horizontal-circle',
  color: '#607D8B',
  bgColor: '#ECEFF1',
} as const;

/** The services that the user has pinned, and the way to all others. */
export function QuickAccessServices() {
  const navigation = useStack();
  const context = useCatalogueContext();
  const { userData } = context;
  const { pinnedIds, reload } = useQuickAccess(getShowWfaMenu(userData), getShowDevMenu(userData));
  const { pendingCount } = usePendingDocuments();
  const { approvalCounts } = useApprovalCount();
  // One value for both sheets, so they can't be open together; undefined means that both are
  // closed.
  const [openSheet, setOpenSheet] = useState<'help' | 'approval'>();
  const closeSheet = () => setOpenSheet(undefined);

  // The choice may have changed on the `ArrangeQuickAccess` screen, which lies over this page.
  // `useCallback` keeps the callback the same between renders, and `void` keeps the result of
  // `reload` from being returned to the hook.
  useOnFocus(useCallback(() => void reload(), [reload]));

  const tiles = useMemo(() => {
    const items = getServiceItemsMap(navigation, context, {
      onHelpPress: () => setOpenSheet('help'),
      onApprovalPress: () => setOpenSheet('approval'),
    });
    // An id falls out when the catalogue lacks it, when its `show` is false or when no tile comes
    // of it: the empty array adds nothing to the result. A repeated id stays and gives two tiles.
    const pinned = pinnedIds.flatMap((id) => (items.get(id)?.show && resolveTile(id, items)) || []);
    return [...pinned, { ...more, onPress: () => navigation.navigate('AllServices') }];
  }, [navigation, context, pinnedIds]);

  // Ids other than these two count as 0. The text is '' for 0, '7' for 7 and '99+' for 120.
  function getBadgeCount(id: string) {
    const count = { sign: pendingCount, approval: approvalCounts.total }[id] ?? 0;
    return count > 99 ? '99+' : String(count || '');
  }

  return (
    <TitledCard
      title="Quick Access"
      control={
        <Pressable
          role="link"
          aria-label="Atur Quick Access"
          hitSlop={12}
          onPress={() => navigation.navigate('ArrangeQuickAccess')}
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
        >
          <Text style={styles.linkText}>Atur</Text>
          <Icon name="audio-input-rca" size={18} color="#2196F3" />
        </Pressable>
      }
    >
      <View style={styles.grid}>
        {tiles.map((tile, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a tile is its place, and a stored choice may repeat an id
          <View key={position} style={styles.tile}>
            <CountedTile look={tile} label={tile.shortLabel} count={getBadgeCount(tile.id)} onPress={tile.onPress} />
          </View>
        ))}
      </View>
      <ApprovalModal visible={openSheet === 'approval'} onClose={closeSheet} />
      <HelpCenterModal visible={openSheet === 'help'} onClose={closeSheet} />
    </TitledCard>
  );
}

/**
 * A tile takes a quarter of the grid, so the fifth begins a new line. The negative margins let the
 * grid reach into the space around it.
 */
const styles = StyleSheet.create({
  /** The margin is for the chat button, which begins at that edge and would lie on it. */
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, marginRight: 72 },
  linkText: { fontSize: 14, fontWeight: '600', color: '#2196F3' },
  pressed: { opacity: 0.6 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -14, marginVertical: -8 },
  tile: { width: '25%' },
});
