import { BackChevron, ScrollingPage, Text } from '@/components/kit';

/** Holds the place of a page that no route opens. Unsafe acts are reported on `UnsafeActScreen`. */
const ScreenUnsafeAct = () => (
  <ScrollingPage>
    <BackChevron judul="Laporan TTA" ke="Back" />
    <Text>ScreenUnsafeAct</Text>
  </ScrollingPage>
);
export default ScreenUnsafeAct;
