import type { OneLine } from './types';

/** In a browser the toolkit cuts what is too long, whatever it has been told. */
export const oneLine: OneLine = {
  numberOfLines: 1,
  onLayout({ nativeEvent }) {
    const { target: text } = nativeEvent as unknown as { target: HTMLElement };
    text.style.zoom = '1';
    const { clientWidth, scrollWidth } = text;
    if (scrollWidth > clientWidth) text.style.zoom = String((clientWidth / scrollWidth) * 0.98);
  },
};
