/*
 * Shows a status as a badge, with label and colours from `statusStyle`, which draws an unknown
 * status as a draft.
 */
import { StatusBadge } from '@/components/kit';
import { statusStyle } from './eventTexts';

/** How far an event is. */
export function StatusChip({ status }: { status: string }) {
  const { label, accent, chip, chipText } = statusStyle(status);
  return (
    <StatusBadge
      label={label}
      dotColor={accent}
      color={chipText}
      backgroundColor={chip}
      style={{ alignSelf: 'flex-start' }}
    />
  );
}
