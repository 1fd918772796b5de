import type { Context } from 'hono';

export const refuse = (c: Context, status: 400 | 401 | 403 | 404, message: string, error?: string) =>
  c.json({ message, error }, status);

export function sendPage(c: Context, rows: unknown[]) {
  const [page, perPage] = [Number(c.req.query('page') ?? 1), Number(c.req.query('perPage') ?? 15)];
  const data = rows.slice((page - 1) * perPage, page * perPage);
  return c.json({ data, meta: { totalPage: Math.ceil(rows.length / perPage) } });
}

/** A page of a list that keeps the newest last, with the newest first. */
export const sendNewest = (c: Context, rows: unknown[]) => sendPage(c, rows.toReversed());
