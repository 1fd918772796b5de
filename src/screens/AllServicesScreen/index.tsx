/*
 * Lists the user's services in sections below a card with the pinned ones. Normally a row does
 * what the catalogue gives it to do; in edit mode a press adds its id to the working list, which
 * the card and the row markers both read. Saving ends edit mode and hands the list over to be
 * stored. Help and approval open as sheets over the page instead of navigating.
 */
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HelpCenterModal } from '@/components/HelpCenterModal';
import { PageContainer } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { ApprovalModal } from '@/screens/home/ApprovalModal';
import { QuickAccessCard } from '@/screens/home/quickAccess/QuickAccessCard';
import { useWorkingList } from '@/screens/home/quickAccess/useWorkingList';
import { SectionBlock } from '@/screens/home/SectionBlock';
import { getServiceItemsMap, getServiceSections, useCatalogueContext } from '@/screens/home/serviceCatalogue';
import { PinMarker } from './PinMarker';

/** Every service that this user has. While the pins are edited, pressing one pins it. */
export function AllServicesScreen() {
  const navigation = useStack();
  const context = useCatalogueContext();
  // One state for both sheets, so that at most one is open; undefined closes either.
  const [openSheet, setOpenSheet] = useState<'help' | 'approval'>();
  const [isEditMode, setIsEditMode] = useState(false);
  const pins = useWorkingList();

  const serviceItemsMap = useMemo(() => getServiceItemsMap(navigation, context), [navigation, context]);
  const sections = useMemo(
    () =>
      getServiceSections(navigation, context, {
        onHelpPress: () => setOpenSheet('help'),
        onApprovalPress: () => setOpenSheet('approval'),
      }),
    [navigation, context],
  );
  // False outside edit mode, and spreading false adds no props, so the sections keep their own
  // handlers. In edit mode these props come after those of the section and replace them.
  const editing = isEditMode && {
    onItemPress: ({ id }: { id: string }) => pins.add(id),
    renderTrailing: ({ id }: { id: string }) => <PinMarker isPinned={pins.ids.includes(id)} isFull={pins.isFull} />,
  };

  function save() {
    // Edit mode closes at once, without waiting for the outcome of the save.
    setIsEditMode(false);
    void pins.save();
  }

  return (
    <>
      <PageContainer title="All Services" subtitle="Browse all available services" onBack={navigation.goBack}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <QuickAccessCard
            currentPinnedIds={pins.ids}
            serviceItemsMap={serviceItemsMap}
            isEditMode={isEditMode}
            onEditModeChange={setIsEditMode}
            onRemoveItem={pins.remove}
            onSave={save}
          />
          <View style={styles.sections}>
            {sections.map((section) => (
              <SectionBlock key={section.title} {...section} {...editing} />
            ))}
          </View>
        </ScrollView>
      </PageContainer>
      <HelpCenterModal visible={openSheet === 'help'} onClose={() => setOpenSheet(undefined)} />
      <ApprovalModal visible={openSheet === 'approval'} onClose={() => setOpenSheet(undefined)} />
    </>
  );
}

export default AllServicesScreen;

const styles = StyleSheet.create({
  content: { gap: 20, padding: 16, paddingBottom: 32 },
  sections: { gap: 24 },
});
