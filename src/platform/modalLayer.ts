/*
 * Strips `role` and `aria-modal` from a layer whenever its `role` is set anew, until the returned
 * function stops the observer.
 */
import type { ModalLayer } from './types';

export const modalLayer: ModalLayer = (layer) => {
  if (!(layer instanceof HTMLElement)) return;
  const observer = new MutationObserver(() => {
    if (!layer.hasAttribute('role')) return;
    for (const name of ['role', 'aria-modal']) layer.removeAttribute(name);
  });
  observer.observe(layer, { attributeFilter: ['role'] });
  return () => observer.disconnect();
};
