/*
 * Lays one picture over the page on a dark ground, with a cross to close it. It is visible while
 * `url` is neither missing nor empty, so the page closes it by clearing the address in `onClose`.
 */
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/theme/colors';
import { Overlay } from '../Overlay';
import { CloseButton } from './CloseButton';
import { ServerImage } from './ServerImage';

type Props = Pick<ComponentProps<typeof ServerImage>, 'url' | 'alt' | 'headers'> & {
  onClose: () => void;
  /** A tap anywhere closes it too. */
  closesByTap?: boolean;
  /** Where its cross is. */
  closeSide?: 'left' | 'right';
};

/** Shows a picture of a server whole, over the page, for as long as it has its address. */
export function PictureViewer({ onClose, closesByTap, closeSide = 'right', ...picture }: Props) {
  // A window of 360 by 800 leaves the picture 320 by 600; turning the phone computes it anew.
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  // Later children lie on top: the tap layer covers the picture, and the cross comes after it to
  // keep its own presses. Screen readers skip that layer and use the cross.
  return (
    <Overlay
      visible={Boolean(picture.url)}
      label={picture.alt}
      onClose={onClose}
      dim="rgba(0, 0, 0, 0.9)"
      style={styles.page}
    >
      <ServerImage {...picture} contentFit="contain" style={{ width: width - 40, height: height - 200 }} />
      {closesByTap && <Pressable aria-hidden tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill} />}
      <View style={[styles.close, { top: insets.top + 20, [closeSide]: insets[closeSide] + 20 }]}>
        <CloseButton onPress={onClose} color={colors.white} backgroundColor={colors.semiTransparentWhite} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute' },
});
