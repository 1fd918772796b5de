/*
 * Checks through the shared store that repeated plain messages collapse into one while alerts with
 * an action pile up, and that closing an alert twice runs its action once.
 */
import { expect, test } from '@playwright/test';
import { alert, closeAlert, dropAlerts, useAlerts } from './alerts';

const titles = () => useAlerts.getState().map(({ title }) => title);

test('what only tells is told once while it is open; what asks or acts is never left out', () => {
  dropAlerts();
  let payments = 0;
  const pay = { text: 'OK', onPress: () => payments++ };
  alert('Error', 'Tidak terhubung');
  alert('Error', 'Tidak terhubung');
  alert('Error', 'Server sibuk');
  alert('Bayar', 'Rp50.000', [pay]);
  alert('Bayar', 'Rp50.000', [pay]);
  expect(titles()).toEqual(['Error', 'Error', 'Bayar', 'Bayar']);

  // Skips the two errors, so this is the older of the two payment alerts.
  const [, , first] = useAlerts.getState();
  if (!first) throw new Error('no alert');
  closeAlert(first, pay);
  closeAlert(first, pay); // the second of two taps that have queued up
  expect(payments).toBe(1);
  expect(titles()).toEqual(['Error', 'Error', 'Bayar']);
});
