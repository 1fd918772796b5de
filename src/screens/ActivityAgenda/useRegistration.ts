import { create } from 'zustand';
import { appStore, useApp } from '@/context';
import { resolveOrganizationId } from '@/context/organization';
import { underway } from '@/context/underway';
import { alert } from '@/platform/alerts';
import { events } from '@/platform/events';
import { type AgendaEvent, getEvents, registerForEvent } from '@/services/ess/events';
import { afterSending } from '@/services/http';
import { failureText } from '@/utils/failure';
import { isRegistered } from './eventTexts';

const refusals = new Map([
  ['CONFLICT', 'Kuota Penuh'],
  ['BAD_REQUEST', 'Belum Dibuka'],
]);

/**
 * When each place that somebody has asked for was given: `AWAITED` until the answer comes, and `LOST` if none has. Outside
 * the page, which may be left and opened again meanwhile.
 */
const usePlaces = create<Record<string, number>>(() => ({}));
const AWAITED = Number.POSITIVE_INFINITY;
const LOST = Number.NEGATIVE_INFINITY;

const keyOf = (nrp: string, id: AgendaEvent['id']) => `${nrp} ${id}`;

/** Takes a place for whoever is signed in. Nobody else is told what has come of it. */
export async function onRegister({ id, title }: AgendaEvent) {
  const app = appStore.getState();
  const nrp = String(app.userData.nrp ?? '');
  if (!nrp) return alert('Belum Login', 'Data user belum tersedia.');
  const key = keyOf(nrp, id);
  const before = usePlaces.getState()[key];
  if (before === AWAITED) return;

  const caller = [nrp, app.userData.nama, resolveOrganizationId(app)] as const;
  async function hasPlace() {
    const { success, message, data } = await getEvents(caller, { search: title.trim() });
    if (!success) throw new Error(message);
    return data.some((event) => event.id === id && isRegistered(event));
  }
  const settle = (moment: number | undefined, ...notice: Parameters<typeof alert>) => {
    usePlaces.setState({ [key]: moment });
    if (String(appStore.getState().userData.nrp ?? '') === nrp) alert(...notice);
  };

  usePlaces.setState({ [key]: AWAITED });
  try {
    const reply = await underway(() => registerForEvent(id, ...caller));
    // An earlier request can have brought a place.
    if (reply.success || (reply.error === 'CONFLICT' && before !== undefined && (await hasPlace())))
      settle(performance.now(), 'Berhasil Mendaftar', 'Kamu sudah terdaftar. Scan QR di lokasi acara untuk check-in.', [
        { text: 'OK', onPress: () => events.emit('form:arrivedLate', undefined) },
      ]);
    else settle(undefined, refusals.get(reply.error) ?? 'Gagal', reply.message || 'Gagal mendaftar event.');
  } catch (failure) {
    settle(LOST, 'Gagal', failureText(afterSending(failure), 'Tidak dapat terhubung ke server.'));
  }
}

/**
 * Whether an event takes no press: a place is asked for, or was given after `askedAt`, when the list was asked for that
 * would show it.
 */
export function useIsRegistering(askedAt: number) {
  const nrp = useApp(({ userData }) => String(userData.nrp ?? ''));
  const places = usePlaces();
  return (id: AgendaEvent['id']) => (places[keyOf(nrp, id)] ?? LOST) > askedAt;
}
