/*
 * Passes its props on to `Sheet` with a fixed look, a required height and closing by drag switched
 * on.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Sheet } from './kit/Sheet';

/**
 * `style` is left out because the frame sets it; callers choose only the height.
 */
type Props = Omit<ComponentProps<typeof Sheet>, 'style'> & { height: number };

/** The sheet of the older menus floats above the lower edge. */
export const FramedSheet = ({ height, ...sheet }: Props) => (
  <Sheet {...sheet} closesByDrag style={[styles.frame, { height }]} />
);

const styles = StyleSheet.create({
  frame: {
    marginHorizontal: 15,
    marginBottom: 65,
    borderWidth: 0.5,
    borderColor: '#707070',
    borderRadius: 10,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
});
