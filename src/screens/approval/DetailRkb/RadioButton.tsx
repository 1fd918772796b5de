import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';

type Props = Omit<PressableProps, 'children' | 'style'> & { checked: boolean };

/** The mark of a choice: a ring, and a disc in it once it is chosen. */
export const RadioButton = ({ checked, ...pressable }: Props) => (
  <Pressable {...pressable} style={styles.ring}>
    {checked && <View style={styles.disc} />}
  </Pressable>
);

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 25,
    height: 25,
    borderWidth: 2,
    borderColor: colors.black,
    borderRadius: 12.5,
  },
  disc: { width: 21, height: 21, borderRadius: 10.5, backgroundColor: colors.blue },
});
