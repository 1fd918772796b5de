import { useState } from 'react';
import { type ColorValue, Dimensions, PixelRatio, Pressable, StyleSheet, View } from 'react-native';
import { photos } from '@/platform/photos';
import { shield } from '@/platform/shield';
import type { PhotoOptions, PickedFile } from '@/platform/types';
import { colors } from '@/theme/colors';
import { type GlyphName, Icon } from './kit/Icon';
import { Sheet } from './kit/Sheet';
import { Text } from './Text';
import { useSinglePress } from './useSinglePress';

const screen = Dimensions.get('window');
const inPixels = (length: number) => Math.round(length * PixelRatio.get());

/** What the camera gives unless a page says otherwise: sharp in its box on the screen, and small enough to go up soon. */
export const evidenceSize = { width: inPixels(screen.width - 40), height: inPixels(screen.height / 2), quality: 1 };

/** For a page that asks for no size: what a phone takes by itself has several MB, and there may be one bar of signal. */
export const anySize = { width: 1600, height: 1600, quality: 0.7 };

export type PhotoSources = {
  /** What the camera gives, if not a photo that serves as evidence. */
  camera?: PhotoOptions;
  /** What the gallery gives, if not the smallest file. */
  gallery?: PhotoOptions;
  /** Otherwise photos go up under one name. */
  keepsName?: boolean;
};

/** Nothing when none was chosen. */
const forForm = (picked: Promise<PickedFile>, keepsName = false) =>
  picked.then(
    (photo) => (keepsName ? photo : { ...photo, name: 'image.jpg' }),
    () => undefined,
  );

export const takePhoto = (camera: PhotoOptions = evidenceSize, keepsName?: boolean) =>
  forForm(photos.camera({ crops: true, ...camera }), keepsName);

/** Lets the user take a photo or pick one. Draw `sheet` on the page; what has been chosen goes to `onPick`. */
export function usePhotoSheet(
  onPick: (photo: PickedFile) => void,
  { camera, gallery = { quality: 0.1 }, keepsName }: PhotoSources = {},
) {
  const [isOpen, setIsOpen] = useState(false);

  /** The sheet stays when nothing was chosen. */
  async function choose(picked: ReturnType<typeof takePhoto>) {
    shield(); // a second tap would open a second camera
    const photo = await picked;
    if (!photo) return;
    onPick(photo);
    setIsOpen(false);
  }
  const takeImage = () => void choose(takePhoto(camera, keepsName));
  const pickImage = () => void choose(forForm(photos.gallery({ crops: true, ...gallery }), keepsName));

  const sheet = (
    <Sheet visible={isOpen} onClose={() => setIsOpen(false)} label="Pilih foto" closesByDrag style={styles.sheet}>
      <View style={styles.tiles}>
        <Tile label="Ambil Foto" icon="camera" color="#FF9800" onPress={takeImage} />
        <Tile label="Pilih dari Galeri" icon="image" color="#2196F3" onPress={pickImage} />
      </View>
    </Sheet>
  );
  return { sheet, open: () => setIsOpen(true) };
}

type TileProps = { label: string; icon: GlyphName; color: ColorValue; onPress: () => void };

const Tile = ({ label, icon, color, onPress }: TileProps) => (
  <Pressable
    role="button"
    onPress={useSinglePress(onPress)}
    style={({ pressed }) => [styles.tile, { backgroundColor: color }, pressed && styles.pressed]}
  >
    <Icon name={icon} size={40} color={colors.white} />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  sheet: { paddingTop: 16 },
  tiles: { flexDirection: 'row', gap: 12, padding: 16 },
  tile: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, height: 140, borderRadius: 16 },
  pressed: { opacity: 0.8 },
  label: { fontSize: 14, fontWeight: '600', textAlign: 'center', color: colors.white },
});
