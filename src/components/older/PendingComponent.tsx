import { Text } from '@/components/Text';

/** Stands in for a component that is still to be built. */
export const PendingComponent = (_props: object) => <Text>Bagian ini sedang disiapkan.</Text>;
