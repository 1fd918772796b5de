/*
 * Shows the administration and operations section of the service catalogue as a tab of its own.
 * Before the items are drawn, two are dropped and the audits entry is slipped in behind 'induksi'.
 */
import { FEATURE_FLAGS } from '@/config/featureFlags';
import { useStack } from '@/context/navigation';
import { useSites } from '@/context/useSites';
import { MenuTab } from './MenuTab';
import { type Entry, getAdmOprSection, toMenuItems, useCatalogueContext } from './serviceCatalogue';

const audits: Entry = {
  id: 'mdp',
  label: 'MDP',
  icon: 'medal-outline',
  opens: 'MDPHistory',
  // The flag is read at each call, not once when the module loads.
  isFor: () => FEATURE_FLAGS.MDP_ENABLED,
};

export function AdmOprTab() {
  const navigation = useStack();
  // Unlike the catalogue, this tab knows the site while the built-in list serves, too.
  const context = { ...useCatalogueContext(), sites: useSites() };
  const { items, ...section } = getAdmOprSection(navigation, context);
  // With flatMap one item can become several: 'induksi' turns into itself plus whatever
  // toMenuItems returns for the audits. Without an item of that id the audits do not appear at
  // all.
  const rows = items
    .filter(({ id }) => id !== 'sign' && id !== 'approval')
    .flatMap((item) => (item.id === 'induksi' ? [item, ...toMenuItems([audits], navigation, context)] : item));
  return <MenuTab {...section} subtitle="Administration & Operations Menu" items={rows} />;
}
