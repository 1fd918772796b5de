import type { OperatingHoursRow } from '@/services/operation/hourMeters';
import { FormatDate } from '@/utils/FormatDate';
import { toMeter } from '@/utils/meterReading';
import { numberFormat } from '@/utils/number';
import { textOf } from '@/utils/reply';

const EMPTY = '-';

const toTenths = (reading: number) => (Number.isFinite(reading) ? numberFormat(reading, 1) : EMPTY);

/** 03 Mei, 12 Dec: of the English months, only May is Indonesian here. */
export const describeDate = ({ tanggal }: OperatingHoursRow) =>
  (typeof tanggal === 'string' && FormatDate.textDate(tanggal).slice(0, 6).replace('May', 'Mei')) || EMPTY;

export const describeUnit = ({ unit }: OperatingHoursRow) => textOf(unit) || EMPTY;

export const describeStart = ({ hm_start }: OperatingHoursRow) => toTenths(toMeter(hm_start));
export const describeStop = ({ hm_stop }: OperatingHoursRow) => toTenths(toMeter(hm_stop));

/** From 1234.56 to 1240 are 5.4 hours. A unit that still runs has stopped at 0, or at "". */
export const describeTotal = ({ hm_start, hm_stop }: OperatingHoursRow) =>
  hm_stop === '' || toMeter(hm_stop) === 0 ? '0' : toTenths(toMeter(hm_stop) - toMeter(hm_start));

/** The path of the pre-use check's document; "" when there is none. */
export const getDocumentPath = ({ url }: OperatingHoursRow) => (typeof url === 'string' ? url : '');
