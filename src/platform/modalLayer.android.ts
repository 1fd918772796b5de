/*
 * Android gets no function here, so the value is undefined.
 */
import type { ModalLayer } from './types';

export const modalLayer: ModalLayer = undefined;
