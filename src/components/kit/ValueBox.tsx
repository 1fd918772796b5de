import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { type GlyphName, Icon } from './Icon';
import { boxLook } from './PickerBox';
import { ChoiceText } from './pickers/InputBox';

type Props = {
  label: string;
  /** Stands alone while there is no value, if not the label. */
  placeholder?: string;
  value?: string;
  icon?: GlyphName;
  /** The value is on its way. */
  isLoading?: boolean;
  /** Without it the box only shows its value. */
  onPress?: () => void;
};

/** Looks like a picker, and holds a value that comes from elsewhere: a calendar, a clock, or the site. */
export function ValueBox({ label, placeholder = label, value, icon, isLoading = false, onPress }: Props) {
  const text = (
    <ChoiceText
      label={value ? label : placeholder}
      value={value}
      mark={
        isLoading ? (
          <ActivityIndicator aria-hidden color={colors.primary} style={styles.mark} />
        ) : (
          icon && <Icon name={icon} size={22} color={greys.muted} style={styles.mark} />
        )
      }
    />
  );
  return onPress ? (
    <Pressable
      role="button"
      aria-label={[label, value].filter(Boolean).join(', ')}
      aria-busy={isLoading}
      onPress={onPress}
      style={({ pressed }) => [styles.box, pressed && styles.pressed]}
    >
      {text}
    </Pressable>
  ) : (
    <View style={[styles.box, styles.shown]}>{text}</View>
  );
}

const styles = StyleSheet.create({
  box: { ...boxLook, justifyContent: 'center', minHeight: 56 },
  shown: { borderColor: greys.fill, backgroundColor: greys.fill },
  pressed: { opacity: 0.6 },
  mark: { marginRight: 10 },
});
