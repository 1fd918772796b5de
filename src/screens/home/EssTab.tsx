/*
 * Builds the rows of the employee self-service tab: first the entries of the section from the
 * catalogue, then those of `more`, turned into menu items with the same navigation and context.
 */
import { FEATURE_FLAGS } from '@/config/featureFlags';
import { useStack } from '@/context/navigation';
import { MenuTab } from './MenuTab';
import { type Entry, getEssSection, toMenuItems, useCatalogueContext } from './serviceCatalogue';

const more: Entry[] = [
  {
    id: 'activity-agenda',
    label: 'Activity Agenda',
    icon: 'calendar-star',
    opens: 'ActivityAgenda',
    // A function, so the flag is read when the entry is tested, not when this list is built.
    isFor: () => FEATURE_FLAGS.ACTIVITY_AGENDA_ENABLED,
  },
  { id: 'cop', label: 'COP', icon: 'car-outline', opens: 'COPHome', isFor: () => FEATURE_FLAGS.COP_ENABLED },
];

export function EssTab() {
  const navigation = useStack();
  const context = useCatalogueContext();
  const { items, ...section } = getEssSection(navigation, context);
  const rows = [...items, ...toMenuItems(more, navigation, context)];
  return <MenuTab {...section} subtitle="Employee Self Service" items={rows} />;
}
