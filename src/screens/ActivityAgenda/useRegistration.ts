import { useCallback, useRef, useState } from 'react';
import { appStore } from '@/context';
import { resolveOrganizationId } from '@/context/organization';
import { alert } from '@/platform/alerts';
import { type AgendaEvent, registerForEvent } from '@/services/ess/events';
import { failureText } from '@/utils/failure';
import { isRegistered } from './eventTexts';

const refusals = new Map([
  ['CONFLICT', 'Kuota Penuh'],
  ['BAD_REQUEST', 'Belum Dibuka'],
]);

/** Takes places. Each event is marked until its own answer has come; `reload` gives the events as they are now. */
export function useRegistration(reload: () => Promise<AgendaEvent[]>) {
  const [registering, setRegistering] = useState<AgendaEvent['id'][]>([]);
  const asked = useRef(new Set<AgendaEvent['id']>());
  const unanswered = useRef(new Set<AgendaEvent['id']>());

  const onRegister = useCallback(
    async ({ id }: AgendaEvent) => {
      const app = appStore.getState();
      const nrp = String(app.userData.nrp ?? '');
      if (!nrp) return alert('Belum Login', 'Data user belum tersedia.');
      if (asked.current.has(id)) return;
      const mark = (isOn: boolean) => {
        asked.current[isOn ? 'add' : 'delete'](id);
        setRegistering([...asked.current]);
      };
      /** An earlier request can have brought a place though its answer got lost. */
      const hasPlace = async () =>
        unanswered.current.has(id) && (await reload()).some((event) => event.id === id && isRegistered(event));
      mark(true);
      try {
        const { userData } = app;
        const reply = await registerForEvent(id, nrp, userData.nama, resolveOrganizationId(app));
        if (reply.success || (reply.error === 'CONFLICT' && (await hasPlace())))
          alert('Berhasil Mendaftar', 'Kamu sudah terdaftar. Scan QR di lokasi acara untuk check-in.', [
            { text: 'OK', onPress: () => void reload() },
          ]);
        else alert(refusals.get(reply.error) ?? 'Gagal', reply.message || 'Gagal mendaftar event.');
      } catch (failure) {
        unanswered.current.add(id);
        alert('Gagal', failureText(failure, 'Tidak dapat terhubung ke server.'));
      } finally {
        mark(false);
      }
    },
    [reload],
  );
  return { registering, onRegister };
}
