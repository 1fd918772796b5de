import { isRecord } from '@/utils/reply';

/** The readable text in whatever a record holds. A list of driving licences gives one line each: "B2 Umum 640712345678". */
export function toText(value: unknown): string {
  if (Array.isArray(value)) return value.map(toText).filter(Boolean).join('\n');
  if (isRecord(value)) return Object.values(value).map(toText).filter(Boolean).join(' ');
  return String(value ?? '');
}
