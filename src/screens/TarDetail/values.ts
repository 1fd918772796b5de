import { toUtcTanggal } from '@/utils/FormatDate';

/** 875 H; nothing for nothing. */
export const withUnit = (value: string | undefined, unit: string) => value && `${value} ${unit}`;

/** 05 AGU 2025, in universal time; "" for what is no date. */
export const formatDateToIndoStyle = (value = '') => toUtcTanggal(value).toUpperCase();
