/*
 * Gives the shared option picker a tall look: the picker keeps the opening, the list and the
 * choosing, and the code here supplies the field's content and its styles.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { type FieldProps, OptionPicker, type PickerProps } from '../kit/pickers/OptionPicker';

/** The option picker as a tall field on a coloured ground, which the caller gives by `style`. */
export const FillForm = <Id extends number | string = number>(props: PickerProps<Id>) => (
  <OptionPicker {...props} Field={Field} boxStyle={styles.box} fieldStyle={styles.field} />
);

/**
 * With a value the label is a small line above it; with "", `null` or `false` the label takes the
 * value's place, in white, and needs a darker ground to be read. It is declared outside
 * `FillForm`, since a component made anew on each render would be mounted anew as well.
 */
const Field = ({ label, value, mark }: FieldProps) =>
  value ? (
    <>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.row}>
        <Text style={styles.value}>{value}</Text>
        {mark}
      </View>
    </>
  ) : (
    <View style={styles.row}>
      <View style={styles.labelBox}>
        <Text style={styles.emptyLabel}>{label}</Text>
      </View>
      {mark}
    </View>
  );

/**
 * The window is measured once, when the module loads: 360 wide gives a box of 340, and `maxWidth`
 * holds it within a narrower parent. A `height` in the caller's `style` replaces the 100 of
 * `field` as the least height.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'center', width: Dimensions.get('window').width - 20, maxWidth: '100%', paddingTop: 10 },
  field: { alignItems: 'flex-start', minHeight: 100, marginTop: 5, borderRadius: 10 },
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  /** The value begins 20 below the field's upper edge. */
  label: { marginTop: 10, marginBottom: -8, fontSize: 12, color: colors.deepgray },
  value: { flexShrink: 1, width: 250, fontSize: 18, fontWeight: '500', color: colors.blek },
  labelBox: { width: 150 },
  emptyLabel: { width: 121, paddingLeft: 20, fontSize: 16, color: colors.white },
});
