import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, type TextProps, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { ScrollView, Text } from '@/components/kit';

/** About the width of a bold one. */
const LETTER = 12;

type Cell = ReactNode[];
type Props = { header: Cell[]; rows: Cell[][]; style?: ViewStyle; cellStyle?: ViewStyle };

const textOf = (node: ReactNode): string => {
  if (Array.isArray(node)) return node.map(textOf).join('');
  return isValidElement<TextProps>(node) ? textOf(node.props.children) : String(node ?? '');
};

/** Long texts break between their words, and within one only if it would fill a small phone. */
function widthOf(texts: string[]) {
  const longest = (parts: string[]) => LETTER * Math.max(0, ...parts.map((part) => part.length));
  const words = texts.flatMap((text) => text.split(/\s/));
  return 12 + Math.min(longest(texts), Math.max(150, longest(words)), 240);
}

/** The parser names it only in the styles of the texts, which have no say: several stand in one line. */
function alignmentOf(texts: ReactNode[]) {
  for (const text of texts) {
    const { textAlign } = (isValidElement<TextProps>(text) && StyleSheet.flatten(text.props.style)) || {};
    if (textAlign) return textAlign;
  }
}

/** It fills the page; a wide one scrolls sideways. */
export function AnswerTable({ header, rows, style, cellStyle }: Props) {
  const { fontScale } = useWindowDimensions();
  const columns = header.map((title, place) => {
    const cells = [title, ...rows.map((row) => row[place])];
    const width = widthOf(cells.map(textOf));
    return { size: { width: width * fontScale, flexGrow: width }, textAlign: alignmentOf(cells.flat()) };
  });
  const draw = (cells: Cell[], role: 'cell' | 'columnheader') =>
    columns.map(({ size, textAlign }, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: an answer never changes
      <View key={place} role={role} style={[cellStyle, size]}>
        <Text style={[{ textAlign }, role === 'columnheader' && styles.bold]}>{cells[place]}</Text>
      </View>
    ));
  return (
    <ScrollView horizontal style={style} contentContainerStyle={styles.wide}>
      <View role="table" style={styles.table}>
        <View role="row" style={[styles.row, styles.header]}>
          {draw(header, 'columnheader')}
        </View>
        {rows.map((cells, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: as above
          <View key={place} role="row" style={styles.row}>
            {draw(cells, 'cell')}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  wide: { minWidth: '100%' },
  table: { flexGrow: 1 },
  row: { flexDirection: 'row' },
  header: { backgroundColor: '#F9FAFB' },
  bold: { fontWeight: '700' },
});
