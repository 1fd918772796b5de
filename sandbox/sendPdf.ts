/*
 * Builds a small PDF by hand and sends it in slow pieces. The whole file is ready before the
 * stream starts, so its length can go into the header and a client can tell how much is still to
 * come.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { Context } from 'hono';

/** Takes two seconds, as over a mine's network, so that its progress can be seen. */
export function sendPdf(c: Context, lines: string[]) {
  const file = new TextEncoder().encode(pdf(lines));
  // Rounded up, so there are at most 20 pieces of 100 ms each: 1001 bytes go in steps of 51, the
  // last one being 32.
  const step = Math.ceil(file.length / 20);
  let sent = 0;
  const body = new ReadableStream({
    async pull(stream) {
      await wait(100);
      stream.enqueue(file.slice(sent, sent + step));
      sent += step;
      if (sent >= file.length) stream.close();
    },
  });
  return c.body(body, 200, { 'Content-Type': 'application/pdf', 'Content-Length': String(file.length) });
}

/** One page of plain ASCII text. */
export function pdf(lines: string[]) {
  // Brackets delimit a text in PDF, so those within a line need a backslash, as does the backslash
  // itself.
  const text = lines.map((line) => `(${line.replace(/[\\()]/g, '\\$&')}) Tj T*`).join(' ');
  const content = `BT /F1 14 Tf 22 TL 56 770 Td ${text} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  let table = '0000000000 65535 f \n';
  for (const [index, object] of objects.entries()) {
    // The offset must be noted before the object is appended: the first is 9, the length of the
    // header line. Offsets count characters, which equal bytes only while the text is ASCII.
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const size = objects.length + 1;
  return `${file}xref\n0 ${size}\n${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}
