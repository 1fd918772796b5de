import type { HelpdeskChatDay } from '@/services/helpCenter/tickets';
import { getWaktu12, namaBulan, namaHari, readMoment, toDay } from '@/utils/date';

export type ChatMessage = {
  text: string;
  /** The address of a picture, which stands in the place of the text. */
  file: string;
  /** 9:05 AM, or "" where the service tells none. */
  time: string;
  isOwn: boolean;
  /** Who writes, where somebody else begins; otherwise "". */
  sender: string;
};

/** A badge with a day, or a message. */
export type ChatItem = { key: string } & ({ day: string } | { message: ChatMessage });

/** Hari ini, or Sen, 2 Mar. The service writes its days by the universal time, and today's is found by it. */
function getFormattedDateLabel(date: string, now: Date) {
  const [tanggal = ''] = date.split(' ');
  if (tanggal === now.toISOString().slice(0, 10)) return 'Hari ini';
  const day = toDay(tanggal);
  const hari = namaHari[day.getDay()];
  return hari ? `${hari.slice(0, 3)}, ${day.getDate()} ${namaBulan[day.getMonth()]?.slice(0, 3)}` : tanggal;
}

function timeOf(sendAt: string) {
  const date = readMoment(sendAt);
  return Number.isNaN(date.getTime()) ? '' : getWaktu12(date);
}

/** What a conversation shows, from the oldest to the newest. */
export function toChatItems(days: readonly HelpdeskChatDay[], nrp: string, now = new Date()) {
  const items: ChatItem[] = [];
  let badge = '';
  let lastSender: string | undefined;
  for (const [place, { date, chats }] of days.entries()) {
    const day = getFormattedDateLabel(date, now);
    if (day !== badge) {
      items.push({ key: `date-${date}-${place}`, day });
      badge = day;
      lastSender = undefined;
    }
    for (const { id, senderId, senderName, text, file, sendAt } of chats) {
      const isOwn = senderId === String(nrp);
      const sender = isOwn || senderId === lastSender ? '' : senderName;
      items.push({
        key: id || `${date}-${items.length}`,
        message: { text, file, time: timeOf(sendAt), isOwn, sender },
      });
      lastSender = senderId;
    }
  }
  return items;
}
