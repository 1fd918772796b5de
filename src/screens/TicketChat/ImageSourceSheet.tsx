/*
 * Offers camera, gallery and cancel in a sheet and hands a picture to `onPick` only if one was
 * taken.
 */
import { anySize, ChoiceSheet } from '@/components/kit';
import { photos } from '@/platform/photos';
import type { PickedFile } from '@/platform/types';

type Props = { visible: boolean; onPick: (image: PickedFile) => void; onClose: () => void };

const sources = [
  { primary: 'Kamera', takeImage: () => photos.camera({ ...anySize, crops: true, quality: 0.8 }) },
  { primary: 'Galeri', takeImage: () => photos.gallery({ ...anySize, crops: true, quality: 0.7 }) },
  { primary: 'Batal' },
];

export function ImageSourceSheet({ visible, onPick, onClose }: Props) {
  // The cancel entry has no `takeImage`, so `?.()` skips the rest of the chain, `.catch` included,
  // and `image` is undefined, just as after a rejected pick.
  async function pickFrom({ takeImage }: (typeof sources)[number]) {
    const image = await takeImage?.().catch(() => undefined); // none was taken
    if (image) onPick(image);
  }
  return (
    <ChoiceSheet
      visible={visible}
      title="Pilih sumber gambar"
      icon="image-outline"
      choices={sources}
      toText={(source) => source}
      onChoose={pickFrom}
      onClose={onClose}
    />
  );
}
