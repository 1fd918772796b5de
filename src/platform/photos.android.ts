import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { askInTurn } from './permissions.android';
import { toast } from './toast';
import type { PhotoOptions, Photos } from './types';

const toPickerOptions = ({ crops = false, quality = 1 }: PhotoOptions): ImagePickerOptions => ({
  mediaTypes: ['images'],
  allowsEditing: crops,
  quality,
});

/** Where the picture lies once it is no larger than asked for. */
async function shrink({ uri, width, height }: ImagePickerAsset, { quality = 1, ...most }: PhotoOptions) {
  const scale = Math.min((most.width ?? width) / width, (most.height ?? height) / height);
  if (!(scale < 1)) return uri;
  const image = await ImageManipulator.manipulate(uri)
    .resize({ width: Math.round(width * scale), height: Math.round(height * scale) })
    .renderAsync();
  return (await image.saveAsync({ compress: quality, format: SaveFormat.JPEG })).uri;
}

async function toPhoto({ assets }: ImagePickerResult, options: PhotoOptions) {
  const [asset] = assets ?? [];
  if (!asset) throw new Error('canceled');
  const uri = await shrink(asset, options);
  const name = asset.fileName || 'photo.jpg';
  if (uri === asset.uri) return { uri, name, type: asset.mimeType ?? 'image/jpeg' };
  return { uri, name: name.replace(/(\.\w+)?$/, '.jpg'), type: 'image/jpeg' };
}

export const photos: Photos = {
  async camera(options) {
    const { granted, canAskAgain } = await askInTurn(requestCameraPermissionsAsync);
    if (!granted && !canAskAgain) toast('Izinkan kamera untuk Tarvo Team di pengaturan ponsel');
    if (!granted) throw new Error('canceled');
    return toPhoto(await launchCameraAsync(toPickerOptions(options)), options);
  },
  gallery: async (options) => toPhoto(await launchImageLibraryAsync(toPickerOptions(options)), options),
};
