/*
 * Builds the complete HTML page that is printed as the PDF. Failed messages are dropped, and the
 * others become sections in their given order, each with its sender and time above the text. What
 * the user typed is shown literally, while answers are turned from Markdown into HTML. The style
 * sheet travels inside the page.
 */
import { escapeHtml, mdToHtml } from './mdToHtml';
import type { AiChatMessage } from './records';

/** For paper: every sheet has the margin, no name stands at its foot alone, and long words and code are broken. */
const style = `
@page { margin: 24px }
body { margin: 0; background: #fff; color: #111827; font: 14px/1.5 sans-serif; overflow-wrap: break-word; -webkit-print-color-adjust: exact }
h1, h2, h3, h4, h5, h6 { margin: 14px 0 6px; font-weight: bold; line-height: 1.3; break-after: avoid }
h1 { font-size: 21px } h2 { font-size: 19px } h3 { font-size: 18px } h4 { font-size: 17px } h5 { font-size: 16px } h6 { font-size: 15px }
p, ul, ol, pre, blockquote { margin: 0 0 8px }
ul, ol { padding-left: 24px }
hr { margin: 12px 0; border: 0; border-top: 1px solid #d1d5db }
a { color: #1565c0; text-decoration: underline }
code { font: 12px/1.5 monospace }
pre, :not(pre) > code { border: 1px solid #e5e7eb; border-radius: 4px; background: #f3f4f6 }
pre { padding: 8px 12px; white-space: pre-wrap }
:not(pre) > code { padding: 1px 4px }
blockquote { padding: 6px 12px; border-left: 3px solid #1565c0; background: #f3f6fb }
header { margin-bottom: 20px; padding-bottom: 12px; border-bottom: 2px solid #1565c0 }
header h2 { margin: 0 }
small { display: block; margin-bottom: 4px; color: #6b7280; font-size: 11px; break-after: avoid }
header small { margin: 4px 0 0 }
section { margin-bottom: 16px }
.user small { text-align: right }
.user div { width: fit-content; max-width: 85%; box-sizing: border-box; margin-left: auto; padding: 8px 14px; border-radius: 14px; background: #f0f0f2 }
`;

/**
 * Pads to two digits, 5 to 05, and leaves longer numbers as they are.
 */
const two = (n: number) => String(n).padStart(2, '0');

/** 5/3/2025, 09.05.00. Phones differ in how they write this by themselves. */
function toMoment(time: number) {
  // Read in the time zone of the phone, so the same conversation can show other hours on another
  // phone.
  const date = new Date(time);
  const clock = [date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join('.');
  // getMonth counts from 0, hence the 1: March gives 2 and is written as 3. Day and month are not
  // padded, unlike the clock.
  return `${date.getDate()}/${date.getMonth() + 1}/${date.getFullYear()}, ${clock}`;
}

/**
 * Escaping must come before the line breaks are replaced, or the br tags would themselves be
 * escaped and show as text. With this order "<b>" followed by a new line becomes "&lt;b&gt;<br>".
 */
const toSection = ({ role, text, timestamp }: AiChatMessage) =>
  role === 'user'
    ? `<section class="user"><small>Anda • ${toMoment(timestamp)}</small><div>${escapeHtml(text).replaceAll('\n', '<br>')}</div></section>`
    : `<section><small>Chat Support • ${toMoment(timestamp)}</small>${mdToHtml(text)}</section>`;

/** The conversation as a document, without the messages that have failed. */
export const buildExportHtml = (messages: AiChatMessage[]) => `<!doctype html>
<html lang="id">
<head><meta charset="utf-8"><title>Chat Support - Riwayat Chat</title><style>${style}</style></head>
<body>
<header><h2>Chat Support - Riwayat Chat</h2><small>Diekspor: ${toMoment(Date.now())}</small></header>
${messages
  .filter(({ status }) => status !== 'error')
  .map(toSection)
  .join('\n')}
</body>
</html>`;
