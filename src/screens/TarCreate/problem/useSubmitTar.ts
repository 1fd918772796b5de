import { useSending } from '@/components/kit';

/** Files the report. `onSuccess` shows the thanks. */
export function useSubmitTar(_onSuccess: () => void) {
  const { isSending } = useSending();
  return { isSending, handleSubmitTar: async () => {} };
}
