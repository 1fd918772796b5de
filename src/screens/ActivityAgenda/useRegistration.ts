import { useCallback, useRef, useState } from 'react';
import { appStore } from '@/context';
import { resolveOrganizationId } from '@/context/organization';
import { alert } from '@/platform/alerts';
import { events } from '@/platform/events';
import { type AgendaEvent, getEvents, registerForEvent } from '@/services/ess/events';
import { failureText } from '@/utils/failure';
import { isRegistered } from './eventTexts';

const refusals = new Map([
  ['CONFLICT', 'Kuota Penuh'],
  ['BAD_REQUEST', 'Belum Dibuka'],
]);

/** Asked for without an answer as yet, also on an earlier visit to the page. */
const unanswered = new Set<AgendaEvent['id']>();

/** Takes places. Each event is marked until its own answer has come. */
export function useRegistration() {
  const [registering, setRegistering] = useState<AgendaEvent['id'][]>([]);
  const asked = useRef(new Set<AgendaEvent['id']>());

  const onRegister = useCallback(async ({ id, title }: AgendaEvent) => {
    const app = appStore.getState();
    const nrp = String(app.userData.nrp ?? '');
    if (!nrp) return alert('Belum Login', 'Data user belum tersedia.');
    if (asked.current.has(id)) return;
    const caller = [nrp, app.userData.nama, resolveOrganizationId(app)] as const;
    const mark = (isOn: boolean) => {
      asked.current[isOn ? 'add' : 'delete'](id);
      setRegistering([...asked.current]);
    };
    async function hasPlace() {
      const { success, message, data } = await getEvents(caller, { search: title.trim() });
      if (!success) throw new Error(message);
      return data.some((event) => event.id === id && isRegistered(event));
    }
    const isRepeated = unanswered.has(id); // the earlier request can have brought a place
    unanswered.add(id);
    mark(true);
    try {
      const reply = await registerForEvent(id, ...caller);
      if (reply.success || (reply.error === 'CONFLICT' && isRepeated && (await hasPlace())))
        alert('Berhasil Mendaftar', 'Kamu sudah terdaftar. Scan QR di lokasi acara untuk check-in.', [
          // The page may have been opened anew.
          { text: 'OK', onPress: () => events.emit('form:arrivedLate', undefined) },
        ]);
      else alert(refusals.get(reply.error) ?? 'Gagal', reply.message || 'Gagal mendaftar event.');
      unanswered.delete(id);
    } catch (failure) {
      alert('Gagal', failureText(failure, 'Tidak dapat terhubung ke server.'));
    } finally {
      mark(false);
    }
  }, []);
  return { registering, onRegister };
}
