import type { GlyphName } from '@/components/kit';

type Look = { label: string; icon: GlyphName; color: string; backgroundColor: string };

const PENDING: Look = { label: 'Menunggu', icon: 'clock-outline', color: '#E65100', backgroundColor: '#FFF3E0' };
const DRAFT: Look = { label: 'DRAFT', icon: 'pencil', color: '#9E9E9E', backgroundColor: '#F5F5F5' };

const ended: { [Status in string]?: Look } = {
  SUCCESS: { label: 'Berhasil', icon: 'check-circle', color: '#2E7D32', backgroundColor: '#E8F5E9' },
  FAILED: { label: 'Gagal', icon: 'close-circle', color: '#C62828', backgroundColor: '#FFEBEE' },
  REFUNDED: { label: 'Refund', icon: 'cash-refund', color: '#1565C0', backgroundColor: '#E3F2FD' },
  CANCELED: { label: 'Dibatalkan', icon: 'cancel', color: '#616161', backgroundColor: '#F5F5F5' },
};

/** Nothing follows these. Any other status may still change. */
export const TERMINAL_STATUSES = Object.keys(ended);

/** In the history, which names each status as the service does. */
export const rowLook = (status: string): Look => ({
  ...(ended[status] ?? (status === 'PENDING' ? PENDING : DRAFT)),
  label: status,
});

/** On the page of one purchase, where all that has not ended is waiting. */
export const detailLook = (status: string) => ended[status] ?? PENDING;
