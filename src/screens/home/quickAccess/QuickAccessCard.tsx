/*
 * Shows the pinned services, either folded into a preview line or as a grid of four columns. The
 * card itself keeps only `isExpanded`; the pins and the edit mode belong to the host, so taps go
 * out through `onRemoveItem`, `onEditModeChange` and `onSave`, and show an effect once the host
 * passes new props. `resolveTile` looks up the tile for each id, and an id without one is not
 * drawn. With `alwaysExpanded` the grid stands without header and fold.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { GridCell } from '@/components/GridCell';
import { Icon } from '@/components/kit/Icon';
import { Text } from '@/components/Text';
import { TileIcon } from '@/components/TileIcon';
import { cardShadow } from '@/theme/cardShadow';
import { greys } from '@/theme/greys';
import type { ServiceItem } from '../serviceCatalogue';
import { QUICK_ACCESS_SLOT_COUNT } from './defaultPins';
import { Fold } from './Fold';
import { resolveTile } from './quickAccessTile';

type Props = {
  /** What the card shows. Its host keeps and stores the list. */
  currentPinnedIds: string[];
  serviceItemsMap: ReadonlyMap<string, ServiceItem>;
  isEditMode: boolean;
  onEditModeChange?: (isEditMode: boolean) => void;
  onRemoveItem: (id: string) => void;
  onSave?: () => void;
  /** Without the header that folds the card. */
  alwaysExpanded?: boolean;
  /** The host has its own way to edit and to save: the last cell is there to be seen only. */
  toggleEditWithoutCta?: boolean;
};

const PREVIEW_COUNT = 3;
const BLUE = '#2196F3';

const turning = { transitionProperty: 'transform', transitionDuration: 250 } as const;
/**
 * Slides the remaining cells to their new places when one is added or removed, in the same 250 ms
 * as the chevron's turn.
 */
const moving = LinearTransition.duration(250);

/**
 * The looks of the last cell: `more` where it is only there to be seen, otherwise `edit` or `save`
 * depending on the edit mode.
 */
const more = { icon: 'dots-horizontal-circle', color: greys.mark, bgColor: '#F0F0F0' } as const;
const edit = { icon: 'swap-vertical-circle', color: BLUE, bgColor: '#E3F2FD' } as const;
const save = { icon: 'check-circle', color: BLUE, bgColor: '#E3F2FD' } as const;

/** The pins of the home page: a preview in one line, which unfolds to a grid where they can be removed. */
export function QuickAccessCard({
  currentPinnedIds,
  serviceItemsMap,
  isEditMode,
  onEditModeChange,
  onRemoveItem,
  onSave,
  alwaysExpanded = false,
  toggleEditWithoutCta = false,
}: Props) {
  const [isExpanded, setIsExpanded] = useState(false);
  const resolveItem = (id: string) => resolveTile(id, serviceItemsMap);
  /** A stored choice may repeat an id. */
  const keyOf = (id: string, place: number) => (currentPinnedIds.indexOf(id) === place ? id : `${id} ${place}`);

  // The card can only ask for edit mode, since `isEditMode` is the host's to change. Without
  // `onEditModeChange` the tap does no more than keep the card unfolded.
  function startEditing() {
    setIsExpanded(true);
    onEditModeChange?.(true);
  }

  function renderCollapsedPreview() {
    // Seven pins give three small tiles and a chip with +4. With three pins or fewer the count is
    // zero or negative, and the chip is left out.
    const hiddenCount = currentPinnedIds.length - PREVIEW_COUNT;
    return (
      <View aria-hidden style={styles.preview}>
        {currentPinnedIds.slice(0, PREVIEW_COUNT).map((id, place) => {
          const tile = resolveItem(id);
          return tile && <TileIcon key={keyOf(id, place)} look={tile} size="small" />;
        })}
        {hiddenCount > 0 && (
          <View style={styles.chip}>
            <Text style={styles.chipText}>+{hiddenCount}</Text>
          </View>
        )}
      </View>
    );
  }

  // Only in edit mode does the cell get an `onPress`, and then the whole cell removes the pin; the
  // badge is a mark, not a button of its own. The host is told the id and not the place. For the
  // pins 'sos', 'help', 'sos' the keys are 'sos', 'help' and 'sos 2', which keeps them distinct.
  function renderGridItem(id: string, place: number) {
    const tile = resolveItem(id);
    if (!tile) return null;
    return renderCell(
      keyOf(id, place),
      <GridCell
        label={tile.shortLabel}
        name={`Hapus ${tile.label}`}
        onPress={isEditMode ? () => onRemoveItem(id) : undefined}
      >
        <View>
          <TileIcon look={tile} size="medium" />
          {isEditMode && (
            <View style={styles.badge}>
              <Icon name="minus" size={14} color="#FFFFFF" />
            </View>
          )}
        </View>
      </GridCell>,
    );
  }

  // One element serves both layouts. In edit mode the free places follow the pins: with 5 pins,
  // `slice(5)` leaves 2 of the 7, and with 7 or more it leaves none. The action cell comes last,
  // so 7 places and this one fill two rows of four. Its fixed key lets it slide along as the
  // number of cells changes.
  const grid = (
    <View style={styles.grid}>
      {currentPinnedIds.map(renderGridItem)}
      {isEditMode && emptyPlaces.slice(currentPinnedIds.length).map(renderEmptySlot)}
      {renderCell(
        'action',
        toggleEditWithoutCta ? (
          <GridCell label="More" labelColor={greys.mark}>
            <TileIcon look={more} size="medium" />
          </GridCell>
        ) : (
          <GridCell
            label={isEditMode ? 'Simpan' : 'Ubah'}
            labelColor={BLUE}
            onPress={isEditMode ? onSave : startEditing}
          >
            <TileIcon look={isEditMode ? save : edit} size="medium" />
          </GridCell>
        ),
      )}
    </View>
  );

  return (
    <View style={styles.card}>
      {alwaysExpanded ? (
        <View style={styles.band}>{grid}</View>
      ) : (
        <>
          <View role="heading" aria-level={2}>
            <Pressable
              role="button"
              aria-label="Quick Access"
              aria-expanded={isExpanded}
              onPress={() => setIsExpanded(!isExpanded)}
              style={({ pressed }) => [styles.header, pressed && styles.pressed]}
            >
              <Text style={styles.title}>Quick Access</Text>
              {!isExpanded && renderCollapsedPreview()}
              <Animated.View
                style={[styles.chevron, { transform: [{ rotate: isExpanded ? '180deg' : '0deg' }] }, turning]}
              >
                <Icon name="chevron-down" color={BLUE} />
              </Animated.View>
            </Pressable>
          </View>
          <Fold isOpen={isExpanded}>{grid}</Fold>
        </>
      )}
    </View>
  );
}

/**
 * The key sits on this outer element because that is what the grid's lists hold, and a stable key
 * lets Reanimated move a cell where it would otherwise be mounted anew. Being a constant below the
 * component is no problem, as it is first used at render, after the module has loaded.
 */
const renderCell = (key: string, cell: ReactNode) => (
  <Animated.View key={key} layout={moving} style={styles.cell}>
    {cell}
  </Animated.View>
);

/**
 * The strings 'place 0' to 'place 6' serve as keys. As used places are cut off at the front, the
 * free ones keep their keys: going from 5 pins to 4 adds 'place 4' ahead of 'place 5' and 'place
 * 6'.
 */
const emptyPlaces = Array.from({ length: QUICK_ACCESS_SLOT_COUNT }, (_, place) => `place ${place}`);

/**
 * Without an `onPress` this cell only marks a free place.
 */
const renderEmptySlot = (place: string) =>
  renderCell(
    place,
    <GridCell label="Tambah" labelColor={greys.mark}>
      <View style={styles.emptyBox}>
        <Icon name="plus" color={greys.mark} />
      </View>
    </GridCell>,
  );

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
    boxShadow: cardShadow,
  },
  band: { paddingTop: 32 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  pressed: { opacity: 0.6 },
  title: { flex: 1, fontSize: 16, fontWeight: '700', color: greys.title },
  preview: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  chip: {
    minWidth: 28,
    height: 28,
    paddingHorizontal: 6,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F0F0F0',
  },
  chipText: { fontSize: 11, fontWeight: '600', color: greys.label },
  chevron: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#E3F2FD',
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: 8 },
  cell: { width: '25%' },
  badge: {
    position: 'absolute',
    top: -6,
    left: -6,
    width: 22,
    height: 22,
    borderWidth: 2,
    borderColor: '#FFFFFF',
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F44336',
  },
  emptyBox: {
    width: 52,
    height: 52,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: '#E0E0E0',
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FAFAFA',
  },
});
