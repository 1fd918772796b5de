import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';
import { device } from './device';
import { permissions } from './permissions';
import { toast } from './toast';
import type { PermissionName, PhotoOptions, Photos } from './types';

const hasSize = ({ width, height }: PhotoOptions) => Boolean(width || height);

const toPickerOptions = ({ crops = false, quality = 1, ...most }: PhotoOptions): ImagePickerOptions => ({
  mediaTypes: ['images'],
  allowsEditing: crops,
  // `shrink` compresses instead: for any quality but 1 the picker decodes the whole photo, 432 MB for 108 megapixels.
  quality: hasSize(most) ? 1 : quality,
});

/** Saves the photo as a JPEG that is no larger than asked for, and returns its address. */
async function shrink(uri: string, { width, height, quality = 1 }: PhotoOptions) {
  const image = await ImageManipulator.manipulate(uri, { maxWidth: width, maxHeight: height }).renderAsync();
  return (await image.saveAsync({ compress: quality, format: SaveFormat.JPEG })).uri;
}

async function toPhoto({ assets }: ImagePickerResult, options: PhotoOptions) {
  const [asset] = assets ?? [];
  if (!asset) throw new Error('canceled');
  const name = asset.fileName || 'photo.jpg';
  if (!hasSize(options)) return { uri: asset.uri, name, type: asset.mimeType ?? 'image/jpeg' };
  return { uri: await shrink(asset.uri, options), name: name.replace(/(\.\w+)?$/, '.jpg'), type: 'image/jpeg' };
}

/** Asks for a permission that the camera needs. If Android doesn't ask any more, the user reads where to allow it. */
async function demand(permission: PermissionName, label: string) {
  const answer = await permissions.request(permission);
  if (answer === 'never_ask_again') toast(`Izinkan ${label} untuk Tarvo Team di pengaturan ponsel`);
  if (answer !== 'granted') throw new Error('canceled');
}

export const photos: Photos = {
  async camera(options) {
    await demand('CAMERA', 'kamera');
    // Before Android 10 the picker also needs the storage, and fails without a word if that is refused.
    if ((device.apiLevel ?? 0) < 29) await demand('WRITE_EXTERNAL_STORAGE', 'penyimpanan');
    return toPhoto(await launchCameraAsync(toPickerOptions(options)), options);
  },
  gallery: async (options) => toPhoto(await launchImageLibraryAsync(toPickerOptions(options)), options),
};
