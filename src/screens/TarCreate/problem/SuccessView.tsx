import { Text } from '@/components/kit';

export const SuccessView = () => <Text>Terima kasih!</Text>;
