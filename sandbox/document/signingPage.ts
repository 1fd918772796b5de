import { html } from 'hono/html';
import type { PracticeDocument } from './book.ts';

/** The page that the document service opens for a signature. Its addresses are relative: they stay behind the gateway. */
export const signingPage = ({ id, title, status }: PracticeDocument, name: string) => html`<!doctype html>
<html lang="id">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>${title}</title>
  <style>
    body { margin: 0 auto; max-width: 30rem; padding: 1.5rem; font: 1rem/1.5 system-ui, sans-serif; color: #1a1a1a }
    h1 { font-size: 1.25rem; line-height: 1.35 }
    button { width: 100%; margin: 1rem 0; padding: 0.9rem; border: 0; border-radius: 0.75rem; background: #4caf50; color: #fff; font: 600 1rem system-ui, sans-serif }
    p[role] { padding: 0.9rem; border-radius: 0.75rem; background: #e8f5e9; color: #2e7d32 }
    a { display: block; padding: 0.6rem 0; color: #1976d2 }
  </style>
  <h1>${title}</h1>
  ${
    status === 'YOUR_TURN'
      ? html`<p>Saya, <b>${name}</b>, telah membaca dokumen ini dan menyetujui isinya.</p>
          <form method="post"><button>Tanda tangani</button></form>`
      : html`<p role="status">${
          status === 'SIGNED' ? 'Dokumen telah ditandatangani. Terima kasih.' : 'Dokumen ini tidak menunggu Anda.'
        }</p>`
  }
  <a href="../preview/${id}.pdf" target="_blank">Baca dokumen</a>
  <a href="tel:+62542500100">Telepon Personalia</a>
</html>`;
