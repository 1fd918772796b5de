import { StyleSheet, View } from 'react-native';
import { Text, TextButton } from '@/components/kit';

type Props = { label: string; button: string; onPress: () => void };

/** What a field is for, with the button that fills it. */
export const FieldHeader = ({ label, button, onPress }: Props) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <TextButton title={button} type="secondary" onPress={onPress} style={styles.button} textStyle={styles.buttonText} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1, fontSize: 14, fontWeight: '600', color: '#333' },
  button: { minHeight: 40, paddingHorizontal: 14 },
  buttonText: { fontSize: 14 },
});

/** As the fields of the kit have it. */
export const fieldLabel = styles.label;
