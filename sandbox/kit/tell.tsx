import { StyleSheet, Text } from 'react-native';
import { create } from 'zustand';

const useTold = create(() => '');

/** Shows what a piece has just called back with: `tell('onSelect', 'Open', 2)` reads "onSelect Open 2". */
export const tell = (...words: unknown[]) => useTold.setState(words.map(String).join(' '), true);

export function Told() {
  const told = useTold();
  return told ? (
    <Text role="status" style={styles.told}>
      {told}
    </Text>
  ) : null;
}

const styles = StyleSheet.create({
  told: { position: 'absolute', top: 4, right: 4, paddingHorizontal: 6, fontSize: 11, backgroundColor: '#ffffa0' },
});
