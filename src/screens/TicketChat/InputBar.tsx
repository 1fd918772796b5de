/*
 * Lets the user write a text or choose a picture and sends it through `submit`. One `draft` state
 * holds either a string or a picked file, and its type decides both what is drawn, the text field
 * or the chosen picture, and which shape of message is built. A send runs `submit`, empties the
 * draft and then waits for `showNews`, so the reload belongs to the same send. If `submit` fails,
 * the draft stays as it was for another try.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, type TextInput, View } from 'react-native';
import { MessageField, Text, useSending } from '@/components/kit';
import { keyboard } from '@/platform/keyboard';
import type { PickedFile } from '@/platform/types';
import { toImageFile } from '@/services/helpCenter/tickets';
import { isInDoubt } from '@/services/http';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { reasonText } from '@/utils/failure';
import { ChosenImage } from './ChosenImage';
import { GlyphButton } from './GlyphButton';
import { ImageSourceSheet } from './ImageSourceSheet';
import type { NewMessage } from './useTicketChat';

type Props = {
  submit?: (message: NewMessage) => Promise<unknown>;
  /** Brings what has been sent into view. */
  showNews: () => Promise<void>;
};

/** Sends one text or one picture at a time. */
export function InputBar({ submit, showNews }: Props) {
  // Picking a picture overwrites a text that was already typed, as both share this state; removing
  // the picture brings back an empty field.
  const [draft, setDraft] = useState<string | PickedFile>('');
  // Hides the attach button while the field has the focus, so the field must be blurred before a
  // picture can be chosen.
  const [isFocused, setIsFocused] = useState(false);
  const [isChoosing, setIsChoosing] = useState(false);
  const { isSending, send } = useSending({ servesAgain: true });
  const field = useRef<ComponentRef<typeof TextInput>>(null);

  // The system's back button hides the keyboard alone, and pictures can't be attached before the field is left.
  useEffect(() => keyboard.onHidden(() => field.current?.blur()), []);

  // Built anew on each render: a draft of " Halo " gives the text "Halo", and blanks alone give an
  // empty text, which disables the send button. A picture has no `text` at all, so that check lets
  // it through.
  const message = typeof draft === 'string' ? { text: draft.trim() } : { file: toImageFile(draft) };

  async function handleSendChat() {
    if (!submit) return;
    keyboard.dismiss();
    await send(
      async () => {
        // The failure is thrown on after the check, so that `send` learns of it and the lines that
        // empty the draft are skipped.
        try {
          await submit(message);
        } catch (failure) {
          // `void` because the reload is not waited for: the failure is passed on at once while
          // the conversation refreshes behind it.
          if (isInDoubt(failure)) void showNews(); // whoever is told to check finds it there
          throw failure;
        }
        // Emptied before the reload, so that a message already delivered is not left in the field
        // if `showNews` fails.
        setDraft('');
        await showNews();
      },
      {
        success: () => undefined,
        failure: (cause) => ['Gagal mengirim chat', reasonText(cause, 'Terjadi kesalahan saat mengirim chat.')],
      },
    );
  }

  function openImageSourcePicker() {
    keyboard.dismiss();
    setIsChoosing(true);
  }

  return (
    <View style={styles.bar}>
      {typeof draft === 'string' ? (
        <>
          {!isFocused && (
            <GlyphButton
              label="Lampirkan gambar"
              icon="paperclip"
              color={greys.text}
              disabled={isSending}
              onPress={openImageSourcePicker}
            />
          )}
          <MessageField
            ref={field}
            value={draft}
            onChangeText={setDraft}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            placeholder="Tulis pesan..."
            editable={!isSending}
            minHeight={40}
            maxHeight={100}
            style={styles.field}
          />
        </>
      ) : (
        <ChosenImage uri={draft.uri} isLocked={isSending} onRemove={() => setDraft('')} />
      )}
      <GlyphButton
        label="Kirim"
        icon="send"
        color={colors.white}
        disabled={isSending || message.text === ''}
        isBusy={isSending}
        onPress={handleSendChat}
        style={styles.send}
      />
      {isSending && (
        <View aria-live="polite" style={styles.veil}>
          <ActivityIndicator aria-hidden color={tailwindColors.green700} />
          <Text style={styles.sending}>Mengirim chat...</Text>
        </View>
      )}
      <ImageSourceSheet visible={isChoosing} onPick={setDraft} onClose={() => setIsChoosing(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: greys.line,
    backgroundColor: colors.white,
  },
  field: {
    marginVertical: 2,
    paddingVertical: 9,
    paddingHorizontal: 16,
    borderRadius: 20,
    fontSize: 15,
    lineHeight: 22,
    color: greys.title,
    backgroundColor: greys.fill,
  },
  send: { backgroundColor: tailwindColors.green700 },
  veil: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    backgroundColor: '#FFFFFFD9',
  },
  sending: { fontSize: 14, fontWeight: '500', color: greys.title },
});
