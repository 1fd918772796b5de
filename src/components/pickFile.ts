import { alert } from '@/platform/alerts';
import { permissions } from '@/platform/permissions';
import { photos } from '@/platform/photos';
import { pickDocument } from '@/platform/pickDocument';
import type { Permissions, PickedFile } from '@/platform/types';
import { failureText } from '@/utils/failure';

type Question = {
  title: string;
  text: string;
  /** What the button for any other file says. Without it there are only photos. */
  documents?: string;
  /** How the camera is asked for, if not in the system's own words. */
  cameraRationale?: Parameters<Permissions['request']>[1];
};

/** Of the forms that want a picture. */
export const pictureQuestion: Question = {
  title: 'Pilih Gambar',
  text: 'Pilih sumber gambar',
  cameraRationale: {
    title: 'App Camera Permission',
    message: 'App needs access to your camera ',
    buttonNeutral: 'Ask Me Later',
    buttonNegative: 'Cancel',
  },
};

const size = { width: 1000, height: 1000, quality: 0.8 };

/** Asks where a file comes from: the camera, the gallery or the phone's storage. What the user chooses goes to `onPick`. */
export function pickFile({ title, text, documents, cameraRationale }: Question, onPick: (file: PickedFile) => void) {
  const from = (source: () => Promise<PickedFile | undefined>) => async () => {
    const file = await source().catch(() => undefined); // no photo was taken
    if (file) onPick(file);
  };
  async function takePhoto() {
    if (cameraRationale) console.log('camera permission:', await permissions.request('CAMERA', cameraRationale));
    return photos.camera(size);
  }
  const findDocument = () =>
    pickDocument().catch((failure) => void console.log('document pick error', failureText(failure)));
  alert(
    title,
    text,
    [
      { text: 'Kamera', onPress: from(takePhoto) },
      { text: 'Galeri', onPress: from(() => photos.gallery(size)) },
      ...(documents ? [{ text: documents, onPress: from(findDocument) }] : []),
      { text: 'Batal', style: 'cancel' },
    ],
    { cancelable: true },
  );
}
