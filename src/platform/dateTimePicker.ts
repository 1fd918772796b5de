/*
 * Asks for a date or a time of day through a modal dialog with a single browser input, built anew
 * for each call. Every way out, be it OK, Batal or Escape, ends in `onclose`, which takes the
 * dialog off the page, calls `shield` and only then resolves the promise, with null unless OK was
 * chosen.
 */
import { _getTanggal, getWaktu } from '@/utils/date';
import { shield } from './shield';
import type { DateTimePicker } from './types';

const style = `
  dialog { padding: 0; border: 0; border-radius: 16px; box-shadow: 0 12px 32px #00000040 }
  dialog::backdrop { background: #00000080 }
  dialog form { width: 232px; padding: 22px 24px 10px; font: 15px Poppins; color: #111827 }
  dialog label { font-size: 18px; font-weight: 700 }
  dialog input { box-sizing: border-box; width: 100%; height: 56px; margin: 16px 0; padding: 0 16px;
    border: 1px solid #bdbdbd; border-radius: 12px; font: 18px Poppins }
  dialog div { display: flex; justify-content: flex-end }
  dialog button { min-width: 64px; height: 48px; border: 0; background: none; font: 700 15px Poppins; color: #e42e2b }
  dialog button[type] { color: #4b5563 }`;

export const dateTimePicker: DateTimePicker = {
  pick: ({ mode, value, minimumDate, maximumDate }) =>
    new Promise((resolve) => {
      const isDate = mode === 'date';
      // Without a bound, a typed 26 would be the year 26. A clock ignores both.
      const min = _getTanggal(minimumDate ?? new Date(1900, 0));
      // Months count from 0, so this is 1 December 9999.
      const max = _getTanggal(maximumDate ?? new Date(9999, 11));
      const dialog = document.createElement('dialog');
      dialog.innerHTML = `
        <style>${style}</style>
        <form method="dialog">
          <label>
            ${isDate ? 'Pilih tanggal' : 'Pilih jam'}
            <input type="${mode}" required value="${isDate ? _getTanggal(value) : getWaktu(value)}"
              min="${min}" max="${max}">
          </label>
          <div>
            <button type="button">Batal</button>
            <button value="OK">OK</button>
          </div>
        </form>`;
      // The first button is Batal. Closing without a value leaves `returnValue` unset, so the pick
      // resolves to null.
      dialog.querySelector('button')?.addEventListener('click', () => dialog.close());
      // A page that is modal itself closes when the key comes up: the Escape that closes the picker is not meant for it.
      dialog.oncancel = () =>
        addEventListener('keyup', (event) => event.stopPropagation(), { capture: true, once: true });
      dialog.onclose = () => {
        dialog.remove();
        shield();
        const chosen = dialog.querySelector('input')?.value;
        // The half that wasn't asked for comes from `value`: with 5 March 2024 08:00 and a chosen
        // 14:30, the result is 5 March 2024 14:30, read as local time because the text names no
        // zone.
        const [day, time] = isDate ? [chosen, getWaktu(value)] : [_getTanggal(value), chosen];
        resolve(dialog.returnValue === 'OK' ? new Date(`${day}T${time}`) : null);
      };
      document.body.append(dialog);
      dialog.showModal();
    }),
};
