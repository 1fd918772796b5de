/*
 * Gives `EmptyData` a fixed glyph and a fixed text.
 */
import { EmptyData } from './EmptyData';

export const EmptyListAbsensi = () => <EmptyData icon="history" text="No Data" />;
