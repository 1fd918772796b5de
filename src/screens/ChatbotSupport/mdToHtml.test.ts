/*
 * Checks the HTML made of markdown by exact comparison, so a changed tag, entity or line break
 * fails. Two tables hold pairs of input and expected output, and a loop under each makes one
 * Playwright test of every pair, named by its key. The first table goes through mdToHtml, which
 * sorts lines into blocks; the second goes straight to renderInline, so its results have no
 * paragraph around them.
 */
import { expect, test } from '@playwright/test';
import { mdToHtml, renderInline } from './mdToHtml';

/**
 * The first mark that fits decides. A rule needs its three signs unbroken, so "- - -" is a list:
 * it loses its first "- " and leaves "- -" as the only item. A blank line is a kind too, and parts
 * c and d into two lists.
 */
const blocks = {
  paragraphs: ['satu\r\ndua\n \ntiga', '<p>satu<br>dua</p><p>tiga</p>'],
  headings: [
    '# Cuti\n### Sisa *hari*\n#Cuti\n####### Cuti',
    '<h1>Cuti</h1><h3>Sisa <em>hari</em></h3><p>#Cuti<br>####### Cuti</p>',
  ],
  rules: ['a\n---\n ***\n- - -', '<p>a</p><hr><hr><ul><li>- -</li></ul>'],
  'a quote': ['> satu\n>**dua**\ntiga', '<blockquote>satu<br><strong>dua</strong></blockquote><p>tiga</p>'],
  'flat lists': ['- a\n    + b\n* c\n\n- d', '<ul><li>a</li><li>b</li><li>c</li></ul><ul><li>d</li></ul>'],
  'a numbered list': ['3. a\n7. b', '<ol><li>a</li><li>b</li></ol>'],
  code: ['a\n```sql\n\n- *x* <b>\n```  \nb', '<p>a</p><pre><code>\n- *x* &lt;b&gt;</code></pre><p>b</p>'],
  'code without an end': ['```\n# a\n\nb', '<pre><code># a\n\nb</code></pre>'],
};
for (const [name, [markdown = '', html = '']] of Object.entries(blocks))
  test(`${name} in an answer`, () => expect(mdToHtml(markdown)).toBe(html));

/**
 * Later steps also run over what earlier ones made, so emphasis works within code. Of a refused
 * address only the label stays.
 */
const lines = {
  emphasis: [
    '**a** __b__ *c* "_d_" ~~e~~ f_g_h 2 * 3',
    '<strong>a</strong> <strong>b</strong> <em>c</em> &quot;<em>d</em>&quot; <del>e</del> f_g_h 2 * 3',
  ],
  'emphasis in a code span': ['`a *b* <i>`', '<code>a <em>b</em> &lt;i&gt;</code>'],
  links: [
    '[a](MAILTO:a@b.id), [b](tel:+62 21), [c](/d) [e]',
    '<a href="MAILTO:a@b.id">a</a>, <a href="tel:+62 21">b</a>, <a href="/d">c</a> [e]',
  ],
  'an address full of signs': [
    '_lihat [**sini**](https://a.id/_x_/*y*?b=`1`&c="2")_',
    '<em>lihat <a href="https://a.id/_x_/*y*?b=`1`&amp;c=&quot;2&quot;"><strong>sini</strong></a></em>',
  ],
  'a script as address': ['[*a*](javascript:alert`1`)', '<em>a</em>'],
  'a script behind blanks': ['[a]( \u0001JavaScript:alert`1`)', 'a'],
  'a script with a blank inside': ['[a](java\tscript:alert`1`)', 'a'],
  'a script in numbers': ['[a](&#106;avascript&#58;alert`1`)', 'a'],
  'a script with a named sign': ['[a](javascript&colon;alert`1`)', 'a'],
  'an application as address': ['[a](intent://x#Intent;end)', 'a'],
};
for (const [name, [markdown = '', html = '']] of Object.entries(lines))
  test(`${name} in a line`, () => expect(renderInline(markdown)).toBe(html));
