/*
 * A button that opens the form for a new business trip.
 */
import { CreateButton } from '@/components/kit';
import { useStack } from '@/context/navigation';

export function FLoatingButton() {
  const { navigate } = useStack();
  return <CreateButton label="Tambah Business Trip" onPress={() => navigate('BusinessTripCreate')} />;
}
