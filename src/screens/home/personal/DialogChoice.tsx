/*
 * Draws a cancel button and a coloured action button for a dialog. It keeps no state: the dialog
 * gives the label, the colour and both handlers.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { useIsTextLarge } from '@/components/useIsTextLarge';

type Props = { label: string; color: string; onPress: () => void; onCancel: () => void };

/** The two ways out of a dialog, side by side where their labels have room. */
export function DialogChoice({ label, color, onPress, onCancel }: Props) {
  // With large text this is false, which adds no style, so the buttons are not held to half a row
  // and can wrap.
  const containerStyle = !useIsTextLarge() && styles.half;
  return (
    <View style={styles.buttons}>
      <Button
        label="Batal"
        backgroundColor="#E0E0E0"
        foregroundColor="#333333"
        onPress={onCancel}
        containerStyle={containerStyle}
      />
      <Button label={label} backgroundColor={color} onPress={onPress} containerStyle={containerStyle} />
    </View>
  );
}

/**
 * Two bases of 40% and the gap fit in one row, and `flexGrow` then shares out what is left
 * equally.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  half: { flexBasis: '40%', flexGrow: 1, width: 'auto' },
});
