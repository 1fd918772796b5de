import type { FlightBooking } from '@/services/ess/leave';
import { textOf } from '@/utils/reply';

/** Tickets never travel in the clear, whatever the travel office writes. */
export const ticketAddress = (url: string) => url.replace(/^http:\/\//, 'https://');

/** E-Tiket-Dewi_Lestari-2026-03-02-1772404200000.pdf: the moment keeps a second download from the first. */
export function ticketName({ nama, tanggal }: FlightBooking, now: Date) {
  const parts = ['E-Tiket', textOf(nama).replace(/\s+/g, '_'), textOf(tanggal), now.getTime()];
  return `${parts.join('-').replace(/\//g, '_')}.pdf`;
}
