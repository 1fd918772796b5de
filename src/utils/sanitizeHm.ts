/**
 * What stays of a typed hour-meter or kilometre reading: nothing, or a plain decimal number. While somebody types, it may
 * still end in its point: "123,5" comes through "123." and gives "123.5".
 */
export const sanitizeHm = (text: string) =>
  text
    .replaceAll(',', '.')
    .replace(/[^\d.]/g, '')
    .replace(/^\.+|(?<=\d\..*)\./g, '');

/** What is sent of a reading that `sanitizeHm` has kept: "18262." was left before its decimals. */
export const toReading = (kept: string) => kept.replace(/\.$/, '');
