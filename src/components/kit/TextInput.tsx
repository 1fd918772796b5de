/*
 * Shows a labelled box that is either a native text input or, with `readOnly` and `onPress`, one
 * large button displaying the value as plain text. Both forms share the same label, box and error
 * message, built once and then put into the wrapper that fits. The text itself belongs to the
 * host, which gets changes through the passed-on input props and hands back `value`; the component
 * keeps only whether the entry has focus. That state decides the look of the edge, unless an error
 * overrides it.
 */
import { type ComponentRef, type ReactNode, type Ref, useRef, useState } from 'react';
import {
  type ColorValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput as SystemInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { Text } from '../Text';

/**
 * What is picked here reaches the native input through a spread, apart from `multiline`,
 * `numberOfLines` and `returnKeyType`, which are taken out first to get defaults. A further native
 * prop must be added to this list before callers can pass it.
 */
type InputProps = Pick<
  TextInputProps,
  | 'aria-label'
  | 'onChange'
  | 'onChangeText'
  | 'placeholder'
  | 'multiline'
  | 'numberOfLines'
  | 'secureTextEntry'
  | 'keyboardType'
  | 'returnKeyType'
  | 'autoFocus'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'maxLength'
  | 'maxFontSizeMultiplier'
  | 'onSubmitEditing'
  | 'selectTextOnFocus'
>;

/** The line around the box. */
export type Frame = { radius: number; edge: ColorValue; focusedEdge: ColorValue; error: ColorValue };

const kitFrame: Frame = {
  radius: 12,
  edge: greys.line,
  focusedEdge: colors.semiTransparentBlack,
  error: '#EF4444',
};

/** The toolkit's own `numberOfLines` doesn't make a field any taller. */
const LINE_HEIGHT = 24;

type Props = InputProps & {
  /** Of the whole field. */
  ref?: Ref<ComponentRef<typeof View>>;
  label?: string;
  /**
   * In the button form an empty value makes room for the placeholder, in the placeholder's colour.
   */
  value: string;
  prefix?: ReactNode;
  suffix?: ReactNode;
  error?: boolean;
  /** Shown together with `error` only. */
  errorMessage?: string;
  disabled?: boolean;
  /** With `onPress` the whole field becomes one button, as for choices and dates. */
  readOnly?: boolean;
  onPress?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  textAlign?: 'left' | 'center' | 'right';
  /**
   * Replaces the kit's frame as a whole, so a caller has to supply the radius and all three
   * colours.
   */
  frame?: Frame;
  /**
   * Goes to the outer wrapper, which also holds the label and the message, not to the box.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes last in both forms, so it wins over the alignment and the computed height too.
   */
  inputStyle?: StyleProp<TextStyle>;
};

export function TextInput({
  ref,
  label,
  value,
  prefix,
  suffix,
  error,
  errorMessage,
  disabled,
  readOnly,
  onPress,
  onFocus,
  onBlur,
  textAlign = 'left',
  frame = kitFrame,
  containerStyle,
  inputStyle,
  multiline = false,
  numberOfLines = 1,
  returnKeyType = 'done',
  ...input
}: Props) {
  const [isFocused, setIsFocused] = useState(false);
  // Lets a tap on the box put the focus into the input. It stays null in the button form, where no
  // input is mounted, hence the optional call.
  const entry = useRef<ComponentRef<typeof SystemInput>>(null);
  // Besides locking the input, this switches off the box's own tap and lets touches pass through
  // the text.
  const isEditable = !disabled && !readOnly;
  // A read-only field without `onPress` remains an input that can't be edited, on a grey ground
  // without a shadow.
  const isButton = readOnly && onPress !== undefined;
  // An error takes precedence over this colour. The width follows either state: 1.5 with focus or
  // an error, otherwise 1.
  const edge = isFocused ? frame.focusedEdge : frame.edge;

  // In the input below, `aria-label` stands before the spread, so a caller's own name replaces the
  // label; what stands after the spread can't be replaced. A multiline input with 4 lines gets a
  // least height of 4 × 24 = 96, and its margins of 16 above and below bring that to 128 inside
  // the box.
  const field = (
    <>
      {label ? (
        <Text maxFontSizeMultiplier={input.maxFontSizeMultiplier} style={styles.label}>
          {label}
        </Text>
      ) : null}
      <Pressable
        // A tap beside the text, on an icon or on the edge, is meant for the text as well.
        accessible={false}
        tabIndex={-1}
        disabled={!isEditable || onPress !== undefined}
        onPress={() => entry.current?.focus()}
        style={[
          styles.box,
          {
            borderRadius: frame.radius,
            borderWidth: isFocused || error ? 1.5 : 1,
            borderColor: error ? frame.error : edge,
          },
          readOnly && !isButton && styles.shown,
          disabled && styles.disabled,
        ]}
      >
        {prefix && <View style={[styles.prefix, multiline && styles.topPrefix]}>{prefix}</View>}
        {isButton ? (
          <Text
            style={[
              styles.text,
              styles.choice,
              { textAlign },
              multiline && styles.tallText,
              !value && styles.placeholder,
              inputStyle,
            ]}
          >
            {value || input.placeholder}
          </Text>
        ) : (
          <SystemInput
            aria-label={label || input.placeholder}
            {...input}
            ref={entry}
            aria-invalid={error}
            value={value}
            editable={isEditable}
            multiline={multiline}
            numberOfLines={multiline ? numberOfLines : undefined}
            returnKeyType={returnKeyType}
            placeholderTextColor={styles.placeholder.color}
            onFocus={() => {
              // The native input has one handler for this event, so the field's own state and the
              // host's callback share it. `onFocus` and `onBlur` are therefore kept out of the
              // spread props.
              setIsFocused(true);
              onFocus?.();
            }}
            onBlur={() => {
              setIsFocused(false);
              onBlur?.();
            }}
            style={[
              styles.text,
              styles.entry,
              { textAlign },
              multiline && [styles.tallText, { minHeight: numberOfLines * LINE_HEIGHT }],
              !isEditable && styles.untouchable,
              inputStyle,
            ]}
          />
        )}
        {suffix && <View style={styles.suffix}>{suffix}</View>}
      </Pressable>
      {error && errorMessage ? (
        <View role="alert" aria-live="polite">
          <Text style={[styles.message, { color: frame.error }]}>{errorMessage}</Text>
        </View>
      ) : null}
    </>
  );

  // `ref` lands on the outermost element in either form, so a host that measures the field gets
  // the label and message included.
  if (!isButton)
    return (
      <View ref={ref} style={[styles.field, containerStyle]}>
        {field}
      </View>
    );
  return (
    <Pressable
      ref={ref}
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.field, containerStyle, pressed && styles.pressed]}
    >
      {field}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  field: { width: '100%' },
  pressed: { opacity: 0.7 },
  label: { marginBottom: 8, fontSize: 14, fontWeight: '600', color: '#333' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 56,
    paddingHorizontal: 16,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.05)',
  },
  /** Nobody is to tap it in vain. */
  shown: { backgroundColor: greys.fill, boxShadow: 'none' },
  disabled: { opacity: 0.6, backgroundColor: '#F3F4F6' },
  prefix: { marginRight: 12 },
  topPrefix: { alignSelf: 'flex-start', marginTop: 16 },
  suffix: { marginLeft: 8 },
  text: { flex: 1, fontSize: 16, color: '#111827' },
  choice: { marginVertical: 8 },
  entry: { alignSelf: 'stretch', minWidth: 0, padding: 0, fontFamily: 'Poppins', includeFontPadding: false },
  placeholder: { color: greys.muted },
  tallText: { marginVertical: 16, textAlignVertical: 'top' },
  untouchable: { pointerEvents: 'none' },
  message: { marginTop: 6, marginLeft: 4, fontSize: 12 },
});
