/*
 * Pins down the lookups and the HTML clean-up in the labels module with tables of input and
 * expected result. Every row passes its input as the message of the assertion, so a failure names
 * the case.
 */
import { expect, test } from '@playwright/test';
import { getConfigForType, getServiceDisplayName, getStatusLook, htmlToText } from './labels';

test('product types have a name and an icon', () => {
  for (const [type, name, icon] of [
    ['pln-postpaid', 'PLN Pascabayar', 'home-lightning-bolt-outline'],
    ['PLN', 'PLN Prabayar', 'lightning-bolt'],
    ['voucher-game', 'Voucher Game', 'ticket-percent'],
    ['internet', 'Data', 'television'],
    ['emoney voucher', 'E-Money', 'ticket-percent'],
    ['tv_kabel  -- (plus)', 'Tv Kabel (Plus)', 'cart'],
    ['', 'Layanan', 'cart'],
  ] as const)
    expect([getServiceDisplayName(type), getConfigForType(type).icon], type).toEqual([name, icon]);
  // "constructor" stands for an unknown status that any plain object would inherit as a property;
  // it has to end in the fallback.
  expect([getStatusLook('REFUNDED').label, getStatusLook('constructor').label]).toEqual(['Refund', 'Draft']);
});

// The entity row guards against decoding twice: "&amp;lt;" becomes "&lt;" and must not go on to
// "<".
test('terms are read without their tags', () => {
  for (const [html, text] of [
    ['<p>Satu</p><p>Dua</p>', 'Satu\nDua'],
    ['Satu<BR  />Dua<br>Tiga', 'Satu\nDua\nTiga'],
    ['<ul><li class="a">Satu</li>\n\n\n<li>Dua</li></ul>', 'Satu\n\nDua'],
    ['&nbsp;R&amp;D &amp;lt; 5 &lt;b&gt; &copy;', 'R&D &lt; 5 <b> &copy;'],
    ['<p><b></b></p>', ''],
    ['', ''],
  ] as const)
    expect(htmlToText(html), html).toBe(text);
});
