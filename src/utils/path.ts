/**
 * A path or query whose values are encoded: path`/status/${nrp}`. It fails when a value would lead to another path: ".." can't
 * be encoded, and values come from codes and messages, too.
 */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]) {
  const address = String.raw({ raw: texts }, ...values.map(encodeURIComponent));
  if (/(^|\/)\.\.?(\/|$)/.test(address.replace(/\?.*/, ''))) throw new Error('Data ini tidak dapat dikirim');
  return address;
}
