/*
 * Takes the result that the revision form left in the route params, shows it in a snackbar and has
 * the caller act on it. The params are then cleared, and the revised date lives on in local state
 * for five seconds as the highlight.
 */
import { useEffect, useState } from 'react';
import { useSnackbar } from '@/components/kit';
import { type PageProps, useStack } from '@/context/navigation';
import { tailwindColors } from '@/theme/tailwindColors';

/** Tells what the revision form has handed back, once, and for a while which day has been revised. */
export function useRevisionResult(result: PageProps<'Absensi'>['route']['params'], onRevised: () => unknown) {
  const navigation = useStack();
  // An object, not a bare date: revising the same day again makes a new object, which restarts the
  // timer below.
  const [revised, setRevised] = useState<{ tanggal?: string }>({});
  const { snackbar, show } = useSnackbar({
    duration: 4000,
    actionText: 'Tutup',
    actionTextColor: tailwindColors.white,
    style: { marginBottom: 66 }, // above the buttons
  });

  const { revisionSuccess, revisionMessage, revisedDate } = result ?? {};
  useEffect(() => {
    if (!revisionSuccess) return;
    show(revisionMessage || 'Revision successful');
    setRevised({ tanggal: revisedDate });
    onRevised();
    // Clearing the params runs this effect again, and it stops at the first check. Left in place,
    // they would show the message again whenever onRevised changed.
    navigation.setParams({ revisionSuccess: undefined, revisionMessage: undefined, revisedDate: undefined });
  }, [revisionSuccess, revisionMessage, revisedDate, show, onRevised, navigation]);

  useEffect(() => {
    if (!revised.tanggal) return;
    const timer = setTimeout(() => setRevised({}), 5000);
    return () => clearTimeout(timer);
  }, [revised]);

  return { snackbar, highlightedDate: revised.tanggal };
}
