import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { type Axis, useColumns } from '@/components/chart/Chart';
import { FONT_LIMIT } from '@/components/chart/Label';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';

type Props = {
  names: readonly string[];
  /** Those of the chart above, whose points stand at 1, 2, 3 and so on. Its label tells the names with their values. */
  width: number;
  x: Axis;
  y: Axis;
  /** The room of a name along its line. */
  length: number;
  style: TextStyle;
  /** Between two names. */
  divider?: ViewStyle;
};

/** The names of a chart's points, each upright under its own. */
export function PointNames({ names, width: most, x, y, length, style, divider }: Props) {
  const { fontScale, left, width, across } = useColumns(most, x, y);
  const height = length * fontScale;
  const column = across(2) - across(1);
  return (
    <View aria-hidden style={[styles.row, { width: left + width, height }]}>
      {names.map((name, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the server may leave names out
          key={place}
          style={[styles.column, { height, width: column, left: left + across(place + 0.5) }, place > 0 && divider]}
        >
          <Text maxFontSizeMultiplier={FONT_LIMIT} style={[styles.name, style, { width: height }]}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'center' }, // as the chart does
  column: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  name: { paddingRight: 4, textAlign: 'right', color: colors.black, transform: [{ rotate: '-90deg' }] },
});
