/*
 * Draws the section from `getSapSection` as a menu tab, for the current user.
 */
import { useStack } from '@/context/navigation';
import { MenuTab } from './MenuTab';
import { getSapSection, useCatalogueContext } from './serviceCatalogue';

export const SapTab = () => (
  <MenuTab {...getSapSection(useStack(), useCatalogueContext())} subtitle="Safety Awareness Program" />
);
