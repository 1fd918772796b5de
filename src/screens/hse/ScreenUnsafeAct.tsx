import { Text } from '@/components/kit';
import { BackChevron } from '@/components/older/BackChevron';
import { OlderPage } from '@/components/older/OlderPage';

/** Holds the place of a page that no route opens. Unsafe acts are reported on `UnsafeActScreen`. */
const ScreenUnsafeAct = () => (
  <OlderPage>
    <BackChevron judul="Laporan TTA" ke="Back" />
    <Text>ScreenUnsafeAct</Text>
  </OlderPage>
);
export default ScreenUnsafeAct;
