/*
 * Picks the reply to show from all days of a chat.
 */
import type { HelpdeskChatDay } from '@/services/helpCenter/tickets';
import { readSeconds } from '@/utils/date';

/** What an administrator has answered last; "" while nobody has. */
export function latestReply(days: HelpdeskChatDay[], nrp: string) {
  // A time that reads as NaN counts as 0 and sorts first; among equal times the later in the list
  // wins.
  const latest = days
    .flatMap(({ chats }) => chats)
    .filter(({ deletedAt, senderId, text, file }) => !deletedAt && senderId !== String(nrp) && (text.trim() || file))
    .sort((a, b) => (readSeconds(a.sendAt) || 0) - (readSeconds(b.sendAt) || 0))
    .at(-1);
  return latest ? latest.text.trim() || 'Administrator mengirim lampiran.' : '';
}
