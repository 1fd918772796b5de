import type { ModalLayer } from './types';

export const modalLayer: ModalLayer = (layer) => {
  if (!(layer instanceof HTMLElement)) return;
  const observer = new MutationObserver(() => {
    if (layer.role !== 'dialog') return;
    layer.role = null;
    layer.ariaModal = null;
  });
  observer.observe(layer, { attributeFilter: ['role'] });
  return () => observer.disconnect();
};
