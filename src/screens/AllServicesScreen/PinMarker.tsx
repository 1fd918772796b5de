import { View } from 'react-native';
import { Icon } from '@/components/kit';

type Props = { isPinned: boolean; isFull: boolean };

/** Tells what a press on the row does while the pins are edited. */
export function PinMarker({ isPinned, isFull }: Props) {
  if (isPinned)
    return (
      <View role="img" aria-label="di Quick Access">
        <Icon name="check-circle" color="#4CAF50" />
      </View>
    );
  if (isFull) return <Icon name="chevron-right" color="#E0E0E0" />;
  return (
    <View role="img" aria-label="tambahkan">
      <Icon name="plus-circle-outline" color="#2196F3" />
    </View>
  );
}
