import type { PropsWithChildren } from 'react';
import { StyleSheet, type TextProps, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { Pinned } from '../../monitoring/WideList';

/** How wide an hour is. It grows with the system's text, and its sixty minutes fill it. */
export function useCellWidth() {
  const { width, fontScale } = useWindowDimensions();
  return (width > 1000 ? 90 : 60) * fontScale;
}

/** The name of a row takes a little more than an hour, and the figures at its end twice as much. */
const NAME = 1.2;
export const useRowWidth = (hours: number) => (NAME + hours + 2) * useCellWidth();

/** A row that keeps its name in the window, whatever hour is looked at. */
export const NamedRow = ({ name, children }: PropsWithChildren<{ name: string }>) => (
  <View style={styles.row}>
    <Pinned style={[styles.head, { width: NAME * useCellWidth() }]}>
      <Text role="heading" aria-level={3} style={styles.name}>
        {name}
      </Text>
    </Pinned>
    {children}
  </View>
);

type FiguresProps = TextProps & { lines: readonly string[]; isFirstBold?: boolean };

/** Figures below each other, in one text. */
export const Figures = ({ lines: [first, ...others], isFirstBold = false, style, ...text }: FiguresProps) => (
  <Text {...text} style={[styles.figures, style]}>
    <Text style={isFirstBold && styles.bold}>{first}</Text>
    {others.map((line) => `\n${line}`)}
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 4, borderBottomWidth: 1, borderBottomColor: greys.line },
  head: { zIndex: 1, justifyContent: 'center', paddingHorizontal: 4, backgroundColor: colors.white },
  name: { fontSize: 11, fontWeight: 'bold', color: greys.title },
  figures: { fontSize: 11, color: greys.title },
  bold: { fontWeight: 'bold' },
});
