/*
 * Draws one stored file as a tile of 120 by 100. The extension alone decides its form: a picture
 * becomes a preview that hands its url to onImagePress, while another file gets an icon above its
 * extension and can't be pressed.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, ServerImage, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { useViewerHeaders } from './useViewerHeaders';

/**
 * Lower case and without a dot: "JPG" is lowered and matches, while ".jpg" would be drawn as a
 * document.
 */
const pictures = ['png', 'jpg', 'jpeg', 'gif', 'bmp', 'webp'];

type Props = { fileUrl: string; extension: string; onImagePress: (url: string) => void; nrp: string };

/** A photo, or what kind of file it is otherwise. */
export function AttachmentItem({ fileUrl, extension, onImagePress, nrp }: Props) {
  // Called before the branch on the kind, as hooks must run in the same order at each render.
  const headers = useViewerHeaders(nrp);
  const kind = extension.toLowerCase();
  if (pictures.includes(kind))
    return (
      <Pressable
        role="button"
        aria-label="Buka foto"
        onPress={() => onImagePress(fileUrl)}
        style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
      >
        <ServerImage url={fileUrl} alt="" headers={headers} contentFit="cover" style={StyleSheet.absoluteFill} />
      </Pressable>
    );
  const isPdf = kind === 'pdf';
  return (
    <View style={styles.tile}>
      <Icon name={isPdf ? 'file-pdf-box' : 'file-document'} size={40} color={isPdf ? '#D32F2F' : greys.muted} />
      <Text numberOfLines={1} style={styles.kind}>
        {extension.toUpperCase()}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 120,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: greys.line,
  },
  pressed: { opacity: 0.7 },
  kind: { maxWidth: '90%', fontSize: 13, fontWeight: '600', color: greys.text },
});
