/*
 * Shows the shared empty-state view with one fixed English text.
 */
import { EmptyData } from './EmptyData';

export const NoData = () => <EmptyData text="No data" />;
