import type { UiTicket } from '@/services/helpCenter/tickets';

export type Row = { key: string; title: string } | { key: string; ticket: UiTicket };

const sections = [
  { status: 'active', title: 'Tiket aktif' },
  { status: 'completed', title: 'Tiket selesai' },
] as const;

/** The open tickets and then the closed ones, each under their heading. */
export function toRows(tickets: UiTicket[]): Row[] {
  // A ticket that is filed while the pages load pushes another from one page onto the next: that one comes twice.
  const known = [...new Map(tickets.map((ticket) => [ticket.id, ticket])).values()];
  return sections.flatMap(({ status, title }) => {
    const rows = known.filter((ticket) => ticket.status === status).map((ticket) => ({ key: ticket.id, ticket }));
    return rows.length ? [{ key: `h-${status}`, title }, ...rows] : [];
  });
}
