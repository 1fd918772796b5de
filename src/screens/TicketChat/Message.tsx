/*
 * Draws one message as a bubble: the user's own on the right in green with white text, others' on
 * the left, with a name above where `sender` has one. If there is a `file`, a picture that opens
 * through `onOpenPicture` is drawn in place of the text.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ServerImage, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import type { ChatMessage } from './chatItems';

type Props = ChatMessage & { onOpenPicture: (url: string) => void };

/**
 * The props are strings, a boolean and one callback, so the shallow comparison of `memo` holds
 * even when a poll builds the items anew. This needs an `onOpenPicture` that keeps its identity,
 * as a state setter does. A bubble without a picture is read as one label, such as "Anda, Halo,
 * 9:05 AM"; one with a picture is not merged, so the button inside stays reachable.
 */
export const Message = memo(({ text, file, time, isOwn, sender, onOpenPicture }: Props) => (
  <View style={[styles.message, isOwn ? styles.own : styles.other]}>
    {sender ? <Text style={styles.sender}>{sender}</Text> : null}
    <View
      accessible={!file} // read in one piece
      role="article"
      aria-label={[isOwn && 'Anda', text, time].filter(Boolean).join(', ')}
      style={[styles.bubble, isOwn ? styles.ownBubble : styles.otherBubble]}
    >
      {file ? (
        <Pressable role="button" aria-label="Lihat gambar" onPress={() => onOpenPicture(file)}>
          <ServerImage url={file} alt="" contentFit="cover" style={styles.picture} />
        </Pressable>
      ) : (
        <Text style={[styles.text, isOwn && styles.ownText]}>{text}</Text>
      )}
      <Text style={[styles.time, isOwn && styles.ownText]}>{time}</Text>
    </View>
  </View>
));

const styles = StyleSheet.create({
  message: { maxWidth: '85%', marginTop: 8 },
  own: { alignSelf: 'flex-end', alignItems: 'flex-end' },
  other: { alignSelf: 'flex-start', alignItems: 'flex-start' },
  sender: { marginTop: 4, marginBottom: 2, marginLeft: 4, fontSize: 12, fontWeight: '600', color: greys.text },
  bubble: { maxWidth: '100%', paddingVertical: 8, paddingHorizontal: 12, borderRadius: 16 },
  ownBubble: { borderBottomRightRadius: 4, backgroundColor: tailwindColors.green700 },
  otherBubble: { borderBottomLeftRadius: 4, backgroundColor: greys.line },
  picture: { width: 160, height: 160, borderRadius: 10, backgroundColor: greys.fill },
  text: { fontSize: 15, lineHeight: 21, color: greys.title },
  time: { marginTop: 2, fontSize: 11, textAlign: 'right', color: greys.text },
  ownText: { color: colors.white },
});
