import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/components/kit';
import { shield } from '@/platform/shield';

type Props = { title: string; onPress: () => void; disabled?: boolean; onCancel: () => void };

const andShield = (press: () => void) => () => {
  shield(); // something else lies under the finger then
  press();
};

/** Ends a step or drops it. Large texts put one button below the other. */
export const StepButtons = ({ title, onPress, disabled, onCancel }: Props) => (
  <View style={styles.row}>
    <TextButton
      title={title}
      onPress={andShield(onPress)}
      disabled={disabled}
      borderRadius="circle"
      size="large"
      style={styles.button}
    />
    <TextButton
      title="Batal"
      type="secondary"
      onPress={andShield(onCancel)}
      borderRadius="circle"
      size="large"
      style={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { flexGrow: 1, minWidth: '45%', minHeight: 48, paddingHorizontal: 8 },
});
