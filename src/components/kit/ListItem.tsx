/*
 * Draws a row with a title and an optional description between two free slots. Whether it is a
 * button depends on `onPress` alone; the content is the same either way.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { pressFeedback } from '@/components/pressFeedback';
import { Text } from '@/components/Text';
import { tailwindColors } from '@/theme/tailwindColors';

type Props = {
  title: string;
  description?: string;
  left?: ReactNode;
  /**
   * Pushed to the far end, as the texts between the slots take all the width left.
   */
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styleTitle?: StyleProp<TextStyle>;
  onPress?: () => void;
};

export function ListItem({ title, description, left, right, style, styleTitle, onPress }: Props) {
  // Built once for both branches below, so that a plain row and a pressable one cannot drift
  // apart.
  const content = (
    <>
      {left}
      <View style={styles.texts}>
        <Text style={[styles.title, styleTitle]}>{title}</Text>
        {description ? <Text style={styles.description}>{description}</Text> : null}
      </View>
      {right}
    </>
  );
  // Without a handler the row has no button role and no press feedback, so it promises nothing.
  if (!onPress) return <View style={[styles.row, style]}>{content}</View>;
  return (
    <Pressable role="button" onPress={onPress} {...pressFeedback(tailwindColors.gray[300], [styles.row, style])}>
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, marginHorizontal: 3 },
  title: { fontSize: 16, fontWeight: '500', color: tailwindColors.gray[600] },
  description: { fontSize: 14, color: tailwindColors.gray[400] },
});
