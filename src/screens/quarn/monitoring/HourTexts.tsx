import { StyleSheet, type TextProps, View } from 'react-native';
import { Text } from '@/components/kit';

type Props = Pick<TextProps, 'style' | 'numberOfLines' | 'maxFontSizeMultiplier'> & {
  texts: readonly (string | number)[];
  /** How wide an hour is. */
  column: number;
};

/** A text for each hour of a drawing, side by side. What holds them tells the same in its name. */
export const HourTexts = ({ texts, column, style, ...text }: Props) => (
  <View aria-hidden style={[styles.row, { width: texts.length * column }]}>
    {texts.map((hour, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: an hour may come twice
      <Text key={place} {...text} style={[styles.hour, style]}>
        {hour}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  hour: { flexGrow: 1, flexBasis: 0, minWidth: 0, textAlign: 'center' },
});
