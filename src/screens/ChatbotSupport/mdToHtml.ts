import { isLinkAddress } from '@/utils/webAddress';

export const escapeHtml = (text: string) =>
  text
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
    .replaceAll('"', '&quot;')
    .replaceAll("'", '&#39;');

const link = /\[([^\]]+)\]\(([^)]+)\)/g;

/** Each step goes over all that the one before has made, code included. */
export function renderInline(text: string) {
  // Only their numbers stay in the text meanwhile: an address may hold any of the signs below.
  const addresses: string[] = [];
  return escapeHtml(text)
    .replace(link, (_, label, address) => `[${label}](${addresses.push(address) - 1})`)
    .replace(/`([^`]+)`/g, '<code>$1</code>')
    .replace(/\*\*([^*]+)\*\*/g, '<strong>$1</strong>')
    .replace(/__([^_]+)__/g, '<strong>$1</strong>')
    .replace(/(?<!\*)\*([^*\n]+)\*/g, '<em>$1</em>')
    .replace(/(?<!\w)_([^_\n]+)_(?!\w)/g, '<em>$1</em>')
    .replace(/~~([^~]+)~~/g, '<del>$1</del>')
    .replace(link, (_, label, index) => {
      const address = addresses[index] ?? '';
      return isLinkAddress(address) ? `<a href="${address}">${label}</a>` : label;
    });
}

type Kind = {
  /** How its lines begin. */
  mark: RegExp;
  /** Of the lines that stand together, without their marks. */
  toHtml: (lines: string[]) => string;
};

const each = (tag: string) => (lines: string[]) => lines.map((line) => `<${tag}>${line}</${tag}>`).join('');

/** The first whose mark fits says what a line is. */
const kinds: Kind[] = [
  { mark: /^\s*$/, toHtml: () => '' },
  { mark: /^\s*(---|\*\*\*)\s*$/, toHtml: (lines) => '<hr>'.repeat(lines.length) },
  ...[1, 2, 3, 4, 5, 6].map((level) => ({ mark: new RegExp(`^#{${level}}\\s+(?=\\S)`), toHtml: each(`h${level}`) })),
  { mark: /^\s*>\s?/, toHtml: (lines) => `<blockquote>${lines.join('<br>')}</blockquote>` },
  { mark: /^\s*[-*+]\s+/, toHtml: (lines) => `<ul>${each('li')(lines)}</ul>` },
  { mark: /^\s*\d+\.\s+/, toHtml: (lines) => `<ol>${each('li')(lines)}</ol>` },
  { mark: /^/, toHtml: (lines) => `<p>${lines.join('<br>')}</p>` },
];

const kindOf = (line: string) => kinds.find(({ mark }) => mark.test(line)) as Kind;

const fence = /^```\w*\s*$/;
const fenceEnd = /^```\s*$/;

/** Of the markdown in an answer. Lists are flat, and what is none of these kinds is a paragraph. */
export function mdToHtml(text: string) {
  const lines = text.split(/\r?\n/);
  const takeWhile = (fits: (line: string) => boolean) => {
    const end = lines.findIndex((line) => !fits(line));
    return lines.splice(0, end < 0 ? lines.length : end);
  };

  let html = '';
  for (let [line] = lines; line !== undefined; [line] = lines) {
    if (fence.test(line)) {
      lines.shift();
      const code = takeWhile((other) => !fenceEnd.test(other));
      lines.shift();
      html += `<pre><code>${escapeHtml(code.join('\n'))}</code></pre>`;
    } else {
      const kind = kindOf(line);
      const together = takeWhile((other) => !fence.test(other) && kindOf(other) === kind);
      html += kind.toHtml(together.map((other) => renderInline(other.replace(kind.mark, ''))));
    }
  }
  return html;
}
