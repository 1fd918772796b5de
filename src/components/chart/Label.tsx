import { StyleSheet, type TextStyle } from 'react-native';
import { greys } from '@/theme/greys';
import { Text } from '../Text';

/** How far the texts of a chart follow those of the system. */
export const FONT_LIMIT = 1.6;

/** Between an upright text and what it belongs to. */
const GAP = 3;
const FONT_SIZE = 10;

/** The most that a text takes of its font's size: points and blanks are narrow. */
const widthOf = (text: string) => [...text].reduce((width, sign) => width + (' .,'.includes(sign) ? 0.35 : 0.8), 0);

type Size = ReturnType<typeof sizeOfTexts>;

/** What some texts take: the longest one along its line, the height of a line, and the room of one that stands upright. */
export function sizeOfTexts(texts: readonly string[], fontScale: number, { fontSize = FONT_SIZE }: TextStyle = {}) {
  const length = Math.max(0, ...texts.map(widthOf)) * fontSize * fontScale;
  return { length, lineHeight: Math.ceil(fontSize * fontScale * 1.5), upright: length + 2 * GAP };
}

/** How a text runs: along the axis, downwards by some degrees, or upright. */
export type Turn = 0 | 15 | -90;

/** What some texts take of the height. */
export function heightOf({ upright, lineHeight }: Size, turn: Turn) {
  if (turn === 15) return lineHeight + upright * Math.sin(Math.PI / 12);
  return turn ? upright : lineHeight;
}

type Props = {
  text: string;
  /** Across the chart. */
  middle: number;
  /** Where what it belongs to ends. */
  edge: number;
  /** Above that edge, and not below. */
  isAbove?: boolean;
  turn: Turn;
  size: Size;
  style?: TextStyle;
};

/** Names a place of the axis, or tells the value of a bar. */
export function Label({ text, middle, edge, isAbove = false, turn, size, style }: Props) {
  const { upright, lineHeight } = size;
  const height = heightOf(size, turn);
  const isUpright = turn === -90;
  const top = Math.max(0, isAbove ? edge - height : edge) + (height - lineHeight) / 2;
  const left = middle - upright / 2;
  return (
    <Text
      maxFontSizeMultiplier={FONT_LIMIT}
      style={[
        styles.text,
        style,
        { width: upright, top },
        isUpright && [styles.upright, isAbove && styles.fromEdge],
        turn ? { transform: [{ translateX: left }, { rotate: `${turn}deg` }] } : { left },
      ]}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { position: 'absolute', fontSize: FONT_SIZE, textAlign: 'center', color: greys.label },
  upright: { paddingHorizontal: GAP, textAlign: 'right' },
  fromEdge: { textAlign: 'left' },
});
