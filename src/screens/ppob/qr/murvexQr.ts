const pattern = /^murvex:nrp:(.*?)(?::amt:(.*))?$/is;

/** Who is to be paid, with the digits of the amount if one is asked. Nothing for any other code. */
export function parseMurvexQr(text: string) {
  const [, number = '', tagged] = pattern.exec(text.trim()) ?? [];
  const nrp = number.trim();
  const amount = tagged?.trim();
  if (!nrp || (amount !== undefined && !/^\d+$/.test(amount))) return;
  return { nrp, amount };
}

export const isAmountAsked = (amount: string) => amount !== '' && amount !== '0';

/** In capitals, of which a code holds more in the same space. */
export const toMurvexQr = (nrp: string, amount: string) =>
  `MURVEX:NRP:${nrp}${isAmountAsked(amount) ? `:AMT:${amount}` : ''}`;
