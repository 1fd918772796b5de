/*
 * Loads the events that match a search and a status for whoever is signed in, and loads them anew
 * when one of these changes. Refusals and exceptions become an outcome with an error text, so the
 * loader itself does not throw for them.
 */
import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { resolveOrganizationId } from '@/context/organization';
import { type AgendaEvent, getEvents } from '@/services/ess/events';
import { failureText } from '@/utils/failure';

type Outcome = { events: AgendaEvent[]; error: string | null; askedAt: number };

/** While it loads again, the last events stay in view, whatever is looked for now. */
export function useGetEvents({ search: text = '', status = '' }: { search?: string; status?: string } = {}) {
  const search = text.trim();
  const nrp = useApp(({ userData }) => String(userData.nrp ?? ''));
  const name = useApp(({ userData }) => userData.nama);
  const organizationId = useApp(resolveOrganizationId);

  async function loadEvents(): Promise<Outcome> {
    // Taken before the request, so that a place given while it is under way counts as newer than
    // this list in `useIsRegistering`.
    const askedAt = performance.now();
    const failed = (error: string) => ({ events: [], error, askedAt });
    if (!nrp) return failed('User belum login');
    try {
      const reply = await getEvents([nrp, name, organizationId], { search, status });
      return reply.success
        ? { events: reply.data, error: null, askedAt }
        : failed(reply.message || reply.error || 'Gagal memuat event');
    } catch (failure) {
      return failed(failureText(failure, 'Tidak dapat terhubung ke server'));
    }
  }
  const { data, isLoading, isRefreshing, load } = useLoad(loadEvents, [nrp, name, organizationId, search, status], {
    reloadsOnReturn: 'quietly',
    keepsInView: true,
  });
  // An old error is hidden while a refresh runs.
  return {
    data: data?.events ?? none,
    /** What has changed since is not in `data`. */
    askedAt: data?.askedAt ?? 0,
    isLoading: isLoading || isRefreshing,
    error: (!isRefreshing && data?.error) || null,
    organizationId,
    refetch: load,
  };
}

/**
 * One shared array, so that `data` keeps its identity between renders while nothing is loaded.
 */
const none: AgendaEvent[] = [];
