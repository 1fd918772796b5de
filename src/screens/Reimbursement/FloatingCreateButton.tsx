/*
 * Opens the page for a new reimbursement request from a create button.
 */
import { CreateButton } from '@/components/kit';
import { useStack } from '@/context/navigation';

export function FloatingCreateButton() {
  const { navigate } = useStack();
  return <CreateButton label="Request Baru" onPress={() => navigate('ReimbursementCreate')} />;
}
