/*
 * Shows the picked image as a small preview with a button to take it back. The image itself
 * belongs to the caller: this part gets its uri and asks for removal through onRemove.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { shield } from '@/platform/shield';
import { greys } from '@/theme/greys';
import { GlyphButton } from './GlyphButton';

/**
 * While isLocked holds, the image can be seen but not removed.
 */
type Props = { uri: string; isLocked: boolean; onRemove: () => void };

/** The next message, in the place of the text field. */
export function ChosenImage({ uri, isLocked, onRemove }: Props) {
  // The shield has to come up before onRemove, which gives this place back to the text field.
  function remove() {
    shield(); // the text field lies there next
    onRemove();
  }
  return (
    <View style={styles.chip}>
      <Image source={{ uri }} style={styles.thumbnail} />
      <Text style={styles.text}>Gambar dipilih</Text>
      <GlyphButton label="Hapus gambar" icon="close" color={greys.text} disabled={isLocked} onPress={remove} />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 4,
    borderRadius: 12,
    backgroundColor: greys.fill,
  },
  thumbnail: { width: 40, height: 40, borderRadius: 8 },
  text: { flex: 1, fontSize: 14, color: greys.text },
});
