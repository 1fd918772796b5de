import { StatusBadge } from '@/components/kit';

const blue = { color: '#1D4ED8', backgroundColor: '#E8F0FE' };

/** By the first word of a status. */
const looks = new Map([
  ['Pending', { color: '#92400E', backgroundColor: '#FEF3C7' }],
  ['Approved', { color: '#166534', backgroundColor: '#DCFCE7' }],
  ['Rejected', { color: '#B91C1C', backgroundColor: '#FDE8E8' }],
]);

/** Stands at the upper right of a goods request or one of its items. */
export const RkbBadge = ({ text }: { text: string }) =>
  text ? (
    <StatusBadge
      label={text}
      {...(looks.get(text.split(' ')[0] ?? '') ?? blue)}
      style={{ alignSelf: 'flex-end', maxWidth: '100%' }}
    />
  ) : null;
