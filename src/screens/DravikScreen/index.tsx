/*
 * Shows a menu of report pages under one heading. The entries are plain data; `toMenuItems` joins
 * them with the navigation and the catalogue context into the items that the block draws. A new
 * report therefore needs an entry in the list and no change to the layout.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { PageContainer } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { SectionBlock } from '@/screens/home/SectionBlock';
import { type Entry, toMenuItems, useCatalogueContext } from '@/screens/home/serviceCatalogue';

/** For whoever may open this page from the catalogue. */
const isFor: Entry['isFor'] = ({ isAnalyst, isDeviceUser }) => isAnalyst || isDeviceUser;

/**
 * The entries share one `isFor`, so changing that rule changes it for all of them: being an
 * analyst or a device user is enough. The cycle comparison is the one entry without `goHome`.
 */
const reports: Entry[] = [
  {
    id: 'queue',
    label: 'Queueing History',
    icon: 'human-queue',
    opens: 'QueueingHistory',
    goHome: 'getStatus',
    isFor,
  },
  {
    id: 'hauler-cycle',
    label: 'Hauler Cycle History',
    icon: 'truck',
    opens: 'HaulerCycleHistory',
    goHome: 'getStatus',
    isFor,
  },
  {
    id: 'loader-cycle',
    label: 'Loader Cycle History',
    icon: 'excavator',
    opens: 'LoaderCycleHistory',
    goHome: 'getStatus',
    isFor,
  },
  {
    id: 'productivity',
    label: 'DRAVIK Prodty Parameters',
    icon: 'chart-bar-stacked',
    opens: 'PayloadDistribution',
    goHome: 'getStatus',
    isFor,
  },
  { id: 'cycle-comparison', label: 'Cycle Comparison', icon: 'compare-horizontal', opens: 'CycleComparison', isFor },
];

/** The day histories drawn from the devices on board. */
export function DravikScreen() {
  const navigation = useStack();
  const items = toMenuItems(reports, navigation, useCatalogueContext());
  return (
    <PageContainer title="Report DRAVIK" subtitle="Browse all available services" onBack={navigation.goBack}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <SectionBlock title="REPORT" color="#9C27B0" bgColor="#F3E5F5" items={items} />
      </ScrollView>
    </PageContainer>
  );
}

export default DravikScreen;

/**
 * The bottom padding overrides the general 16 at that edge, which leaves more room below the last
 * item.
 */
const styles = StyleSheet.create({ content: { padding: 16, paddingBottom: 32 } });
