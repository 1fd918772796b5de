/*
 * Draws a box to press that holds either the picture at `image.path` or an invitation to add one,
 * between an optional label and an optional help text. It keeps no state and picks no file: a
 * press only calls `onPress`, and the box changes once the caller passes another `image`.
 */
import Feather from '@expo/vector-icons/Feather';
import type { ComponentProps } from 'react';
import { type DimensionValue, Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { emptyPlace } from '@/theme/emptyPlace';
import { greys } from '@/theme/greys';
import { Text } from '../Text';

type Props = {
  /** The picture to send; nothing shows the invitation to add one. */
  image?: { path: string } | null;
  /**
   * Also called when a picture is shown, so the same press replaces it.
   */
  onPress?: () => void;
  /**
   * Without it the row above the box is gone, and with it the marks of `required` and `optional`.
   */
  label?: string;
  required?: boolean;
  optional?: boolean;
  placeholderText?: string;
  icon?: ComponentProps<typeof Feather>['name'];
  helperText?: string;
  /**
   * 0 counts as not given, since `||` then takes 200.
   */
  height?: number;
  width?: DimensionValue;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes on the box after its size and the look of an empty place, so it overrides both.
   */
  imageContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * A screen reader hears what a press will do. With the label "KTP" the box is named "KTP, Unggah
 * gambar di sini" while empty and "KTP: ganti gambar" with a picture; without a label, the latter
 * becomes "Gambar: ganti gambar".
 */
export const FileUploadPlaceholder = ({
  image,
  onPress,
  label,
  required = false,
  optional = false,
  placeholderText = 'Unggah gambar di sini',
  icon = 'upload',
  helperText,
  height,
  width,
  containerStyle,
  imageContainerStyle,
}: Props) => (
  <View style={[styles.container, containerStyle]}>
    {label ? (
      <View style={styles.labelRow}>
        <Text style={styles.label}>
          {label}
          {required && <Text style={styles.required}> *</Text>}
        </Text>
        {optional && <Text style={styles.optional}>opsional</Text>}
      </View>
    ) : null}
    <Pressable
      role="button"
      aria-label={image ? `${label || 'Gambar'}: ganti gambar` : [label, placeholderText].filter(Boolean).join(', ')}
      onPress={onPress}
      style={({ pressed }) => [
        styles.box,
        !image && emptyPlace,
        { height: height || 200, width: width || '100%' },
        imageContainerStyle,
        pressed && styles.pressed,
      ]}
    >
      {image ? (
        <Image source={{ uri: image.path }} resizeMode="cover" style={styles.picture} />
      ) : (
        <View style={styles.invitation}>
          <Feather aria-hidden name={icon} size={32} color={greys.hint} />
          <Text style={styles.placeholder}>{placeholderText}</Text>
        </View>
      )}
    </Pressable>
    {helperText ? <Text style={styles.helper}>{helperText}</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  container: { width: '100%' },
  labelRow: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  label: { flexShrink: 1, fontSize: 14, fontWeight: '600', color: '#333' },
  required: { color: '#EF4444' },
  optional: { marginLeft: 8, fontSize: 14, color: greys.hint },
  box: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  pressed: { opacity: 0.75 },
  picture: { width: '100%', height: '100%', borderRadius: 12 },
  invitation: { alignItems: 'center', gap: 8, paddingVertical: 24, paddingHorizontal: 16 },
  placeholder: { fontSize: 15, fontWeight: '500', textAlign: 'center', color: greys.muted },
  helper: { marginTop: 8, fontSize: 12, lineHeight: 18, color: greys.muted },
});
