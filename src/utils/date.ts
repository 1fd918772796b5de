const two = (n: number) => String(n).padStart(2, '0');

export const monthName = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** Local dates in the form that the servers take: 2025-03-07. */
export const _getTanggal = (date: Date) => `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
export const _getStartMtd = (date: Date) => `${date.getFullYear()}-${two(date.getMonth() + 1)}-01`;
export const _getStartYtd = (date: Date) => `${date.getFullYear()}-01-01`;
export const convertToSimpleDate = (value: Date | number | string) => _getTanggal(new Date(value));

/** 07/03/2025 */
export function dateNow() {
  const now = new Date();
  return `${two(now.getDate())}/${two(now.getMonth() + 1)}/${now.getFullYear()}`;
}

/** 7:5 at five past seven in the morning. */
export function timeNow() {
  const now = new Date();
  return `${now.getHours()}:${now.getMinutes()}`;
}

/** 07:05 */
export const getWaktu = (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`;

/** "07:05" or "07:05:30" as a time of day on 1 January 1970. */
export function _stringTimeToDate(text: string) {
  const [hours = 0, minutes = 0, seconds = 0] = text.split(':').map(Number);
  return new Date(1970, 0, 1, hours, minutes, seconds);
}

/** 07 Mar 2025; "" for what is no date: staff without a permit have null as its validity. */
export function formatDate(value: Date | number | string | null | undefined) {
  const date = new Date(value || Number.NaN);
  return Number.isNaN(date.getTime())
    ? ''
    : `${two(date.getDate())} ${monthName[date.getMonth()]} ${date.getFullYear()}`;
}
