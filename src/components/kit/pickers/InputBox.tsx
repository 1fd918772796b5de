import { Dimensions, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { type FieldProps, OptionPicker, type PickerProps } from './OptionPicker';

const screenWidth = Dimensions.get('window').width;
/** The texts grow with the screen, as far as the value's row has room for them. */
const textScale = Math.min(screenWidth, 600);

type Props<Id> = PickerProps<Id> & { width?: number; flex?: boolean };

/** The option picker of most forms. */
export const InputBox = <Id extends number | string = number>({
  width = screenWidth - 60,
  flex = false,
  ...picker
}: Props<Id>) => (
  <OptionPicker
    {...picker}
    Field={ChoiceText}
    boxStyle={[styles.box, { width }, flex && styles.stretched]}
    fieldStyle={styles.field}
    needsName
  />
);

/** The name of a field alone, or small above its value. */
export const ChoiceText = ({ label, value, mark }: FieldProps) =>
  value ? (
    <View style={styles.choice}>
      <Text style={styles.label}>{label}</Text>
      <View style={[styles.row, { minHeight: value.length < 30 ? 35 : 55 }]}>
        <Text style={[styles.text, styles.value]}>{value}</Text>
        {mark}
      </View>
    </View>
  ) : (
    <View style={styles.row}>
      <Text style={styles.text}>{label}</Text>
      {mark}
    </View>
  );

const styles = StyleSheet.create({
  box: { alignSelf: 'center', maxWidth: '100%' },
  stretched: { flex: 1 },
  field: { justifyContent: 'center', minHeight: 50, marginTop: 5, borderRadius: 10 },
  /** The air below the value may reach over the field's edge, so that a choice moves nothing below it. */
  choice: { marginBottom: -8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: textScale / 30, lineHeight: textScale / 24, color: colors.deepgray },
  text: { flex: 1, fontSize: textScale / 27, color: colors.blek },
  /** Its own air keeps a long or large text off the edge. */
  value: { paddingVertical: 6, fontWeight: '700', color: colors.forestBlue },
});
