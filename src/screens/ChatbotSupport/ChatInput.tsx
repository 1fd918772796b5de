import { Pressable, StyleSheet, View } from 'react-native';
import { type GlyphName, Icon, MessageField, useShield } from '@/components/kit';
import { palette } from './palette';
import { s } from './styles';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  /** The conversation ends in a message that has failed: that has to be dealt with first. */
  hasErrorTail: boolean;
  /** An answer is awaited. */
  isAiTyping: boolean;
  canSend: boolean;
  /** From the bottom edge of the screen. */
  bottomOffset: number;
  onHeightChange?: (height: number) => void;
  onSend: () => void;
  onStop: () => void;
};

/** Floats over the conversation. Its one button sends, or stops an answer that is awaited. */
export function ChatInput({
  value,
  onChangeText,
  hasErrorTail,
  isAiTyping,
  canSend,
  bottomOffset,
  onHeightChange,
  onSend,
  onStop,
}: Props) {
  useShield(isAiTyping); // the button changes its meaning under the finger
  return (
    <View
      onLayout={({ nativeEvent }) => onHeightChange?.(nativeEvent.layout.height)}
      style={[s.floating, styles.bar, { bottom: bottomOffset }]}
    >
      <MessageField
        value={value}
        onChangeText={onChangeText}
        editable={!isAiTyping && !hasErrorTail}
        placeholder={hasErrorTail ? 'Pilih opsi dahulu...' : 'Tulis pesan...'}
        placeholderTextColor={palette.muted}
        minHeight={44}
        maxHeight={174}
        style={styles.field}
      />
      {/* Their keys make them two: a finger that was put on the one never presses the other. */}
      {isAiTyping ? (
        <RoundButton key="stop" name="Hentikan" glyph="stop" size={22} color={palette.danger} onPress={onStop} />
      ) : (
        <RoundButton
          key="send"
          name="Kirim"
          glyph="arrow-up"
          size={26}
          color={palette.accent}
          disabled={!canSend}
          onPress={onSend}
        />
      )}
    </View>
  );
}

type ButtonProps = {
  name: string;
  glyph: GlyphName;
  size: number;
  color: string;
  disabled?: boolean;
  onPress: () => void;
};

const RoundButton = ({ name, glyph, size, color, disabled = false, onPress }: ButtonProps) => (
  <Pressable
    role="button"
    aria-label={name}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.button, { backgroundColor: disabled ? '#E5E7EB' : color }, pressed && s.pressed]}
  >
    <Icon name={glyph} size={size} color={disabled ? palette.muted : palette.white} />
  </Pressable>
);

const styles = StyleSheet.create({
  bar: {
    right: 20,
    left: 20,
    zIndex: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 11,
    paddingRight: 11,
    paddingLeft: 20,
    borderRadius: 36,
  },
  field: { paddingVertical: 8.5, fontSize: 18, textAlignVertical: 'center', color: palette.text },
  button: { width: 46, height: 46, alignItems: 'center', justifyContent: 'center', borderRadius: 23 },
});
