import { colors } from '@/theme/colors';

/** How the charts of all tabs look. */
export const chartConfig = { backgroundColor: '#E4E4E4', color: colors.black };
