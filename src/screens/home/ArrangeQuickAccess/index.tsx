/*
 * Lets the user choose the services that are pinned for quick access. The ids of the working list
 * tie the page together: the card on top shows and removes them, the catalogue below adds to them,
 * and a tile that is already pinned is muted there and cannot be pressed. The button at the bottom
 * calls save and then leaves the page.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GridCell } from '@/components/GridCell';
import { Button } from '@/components/kit/Button';
import { PageContainer } from '@/components/kit/PageContainer';
import { SectionHeader } from '@/components/kit/SectionHeader';
import { TileIcon } from '@/components/TileIcon';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { QuickAccessCard } from '../quickAccess/QuickAccessCard';
import { resolveTile } from '../quickAccess/quickAccessTile';
import { useWorkingList } from '../quickAccess/useWorkingList';
import { getServiceItemsMap, getServiceSections, useCatalogueContext } from '../serviceCatalogue';

/** The pins of the home page above everything that can be pinned. */
export function ArrangeQuickAccess() {
  const navigation = useStack();
  const context = useCatalogueContext();
  // The card and the grid below both look their tiles up in this map. It is built again only when
  // navigation or context is another object, not after each pin that is added or removed.
  const serviceItemsMap = useMemo(() => getServiceItemsMap(navigation, context), [navigation, context]);
  const sections = useMemo(() => getServiceSections(navigation, context), [navigation, context]);
  const { ids, add, remove, save, reload } = useWorkingList();
  const [isSaving, setIsSaving] = useState(false);
  // Runs each time the page comes to the front, not just on mount. Without useCallback it would
  // run after every render, and void keeps the callback from returning a value that useFocusEffect
  // would take for a clean-up function.
  useFocusEffect(useCallback(() => void reload(), [reload]));

  // While isSaving is true the button is disabled, so a second press cannot start another save.
  async function saveAndLeave() {
    setIsSaving(true);
    await save();
    setIsSaving(false);
    // The user may have left while the save was running; going back then would close a page that
    // is not this one.
    if (navigation.isFocused()) navigation.goBack();
  }

  // An id without a tile is skipped. A pinned tile keeps its place in the grid, so the others do
  // not move under the finger when one is added.
  function renderItem(id: string) {
    const tile = resolveTile(id, serviceItemsMap);
    if (!tile) return null;
    const isPinned = ids.includes(id);
    return (
      <View key={id} style={styles.cell}>
        <GridCell
          label={tile.shortLabel}
          labelColor={isPinned ? greys.mark : undefined}
          numberOfLines={2}
          name={tile.label}
          disabled={isPinned}
          onPress={() => add(id)}
        >
          <TileIcon look={tile} size="medium" isMuted={isPinned} />
        </GridCell>
      </View>
    );
  }

  return (
    <PageContainer
      title="Quick Access"
      onBack={navigation.goBack}
      showSafeAreaBorder={false}
      pageBackgroundColor={colors.white}
      safeAreaBackgroundColor={colors.white}
    >
      <QuickAccessCard
        currentPinnedIds={ids}
        serviceItemsMap={serviceItemsMap}
        isEditMode
        onRemoveItem={remove}
        alwaysExpanded
        toggleEditWithoutCta
      />
      <ScrollView showsVerticalScrollIndicator={false} style={styles.list} contentContainerStyle={styles.sections}>
        {sections.map(({ title, color, items }) => {
          // Filtered before the length is checked, so a section whose items are all hidden loses
          // its heading, too.
          const offered = items.filter(({ show }) => show);
          return (
            offered.length > 0 && (
              <View key={title}>
                <SectionHeader title={title} indicatorColor={color} />
                <View style={styles.grid}>{offered.map(({ id }) => renderItem(id))}</View>
              </View>
            )
          );
        })}
      </ScrollView>
      <View style={styles.bar}>
        <Button
          label="Simpan"
          backgroundColor="#2196F3"
          loading={isSaving}
          disabled={isSaving}
          onPress={saveAndLeave}
        />
      </View>
    </PageContainer>
  );
}

export default ArrangeQuickAccess;

/**
 * Cells of 25% make four to a row. The grid's margin of -16 takes back the padding of the
 * sections, so the cells share the full width while the headings stay indented.
 */
const styles = StyleSheet.create({
  list: { flex: 1, borderTopWidth: 1, borderTopColor: '#ededed', backgroundColor: greys.page },
  sections: { gap: 16, padding: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -16 },
  cell: { width: '25%' },
  bar: { padding: 16 },
});
