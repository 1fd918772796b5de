/*
 * Shows the photos of a report and lets the user add or remove them. With an empty list the whole
 * area is one button that starts a pick; with photos it becomes a sideways strip, with one button
 * to add and one to remove all. The list lives with the caller, and every change goes through its
 * setter as a function of the latest list. Picked files pass through toTarImage before they are
 * stored, so the list holds them in the form in which they are sent.
 */
import { type Dispatch, memo, type SetStateAction } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Icon, pickFile, pictureQuestion, ScrollView, Text, TextButton } from '@/components/kit';
import { shield } from '@/platform/shield';
import type { PickedFile } from '@/platform/types';
import { emptyPlace } from '@/theme/emptyPlace';
import { greys } from '@/theme/greys';
import { Section } from './Section';
import { SvgImages } from './SvgImages';
import { toTarImage } from './tarReport';

type Props = { selectedImages: PickedFile[]; setSelectedImages: Dispatch<SetStateAction<PickedFile[]>> };

/** The photos. */
export const AttachmentSection = memo(({ selectedImages, setSelectedImages }: Props) => {
  // The answer to a pick comes later, so the photo is appended to the list as it is then, not as
  // it was when the button was pressed.
  const add = () => pickFile(pictureQuestion, (file) => setSelectedImages((images) => [...images, toTarImage(file)]));
  // Filters by place in the list. With three photos, removing place 1 passes a test that keeps 0
  // and 2; a test that is false for all places empties the list and brings the invitation back.
  function keep(isKept: (place: number) => boolean) {
    shield(); // something else moves under the finger
    setSelectedImages((images) => images.filter((_, place) => isKept(place)));
  }
  return (
    <Section title="ATTACHMENT">
      {selectedImages.length === 0 ? (
        <Pressable role="button" onPress={add} style={({ pressed }) => [styles.empty, pressed && styles.pressed]}>
          <SvgImages />
          <Text style={styles.invitation}>Click to upload Image</Text>
          <Text style={styles.hint}>Upload Image dengan format JPG, JPEG & PNG</Text>
        </Pressable>
      ) : (
        <>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.images}>
            {selectedImages.map(({ uri }, place) => (
              <View key={uri} style={styles.tile}>
                <Image source={{ uri }} alt={`Gambar ${place + 1}`} resizeMode="cover" style={styles.image} />
                <Pressable
                  role="button"
                  aria-label={`Hapus gambar ${place + 1}`}
                  onPress={() => keep((other) => other !== place)}
                  style={({ pressed }) => [styles.remove, pressed && styles.pressed]}
                >
                  <View style={styles.cross}>
                    <Icon name="close" size={16} color="#FFFFFF" />
                  </View>
                </Pressable>
              </View>
            ))}
          </ScrollView>
          <View style={styles.buttons}>
            <TextButton title="Tambah Gambar" onPress={add} size="small" style={styles.button} />
            <TextButton
              title="Hapus Semua"
              type="secondary"
              onPress={() => keep(() => false)}
              size="small"
              style={styles.button}
            />
          </View>
        </>
      )}
    </Section>
  );
});

/**
 * A tile measures 128 by 128: the photo's 120 plus 8 of padding above and to the right. The 48
 * wide touch area sits in its top right corner, and the 26 wide cross in that area's own corner,
 * so the cross sticks out 8 beyond the photo on both sides.
 */
const styles = StyleSheet.create({
  empty: {
    alignItems: 'center',
    gap: 6,
    padding: 20,
    ...emptyPlace,
  },
  pressed: { opacity: 0.6 },
  invitation: { fontSize: 14, fontWeight: '500', textAlign: 'center', color: greys.text },
  hint: { fontSize: 12, textAlign: 'center', color: greys.muted },
  images: { gap: 4 },
  /** Holds the cross as well: outside of it no touch would arrive. */
  tile: { paddingTop: 8, paddingRight: 8 },
  image: { width: 120, height: 120, borderRadius: 12, backgroundColor: greys.line },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'flex-end',
    width: 48,
    height: 48,
  },
  cross: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: '#D32F2F',
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { flexGrow: 1, maxWidth: '100%', minHeight: 40, paddingHorizontal: 8 },
});
