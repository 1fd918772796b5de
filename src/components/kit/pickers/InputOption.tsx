/*
 * Gives the shared option picker a pill-shaped field; opening, choosing and the list remain with
 * `OptionPicker`, which calls `Field` with the texts and the mark to draw.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { tailwindColors } from '@/theme/tailwindColors';
import { materialTheme } from '@/theme/themes';
import { type FieldProps, OptionPicker, type PickerProps } from './OptionPicker';

/** The option picker as a bordered pill. */
export const InputOption = <Id extends number | string = number>(props: PickerProps<Id>) => (
  <OptionPicker {...props} Field={Field} fieldStyle={styles.field} growsWithRows />
);

/**
 * An empty value counts as none: the label then stands alone in bold, instead of small before a
 * colon and the value. The mark comes last in both cases, and `space-between` pushes it to the far
 * end.
 */
const Field = ({ label, value, mark }: FieldProps) => (
  <>
    {value ? (
      <View style={styles.choice}>
        <Text style={styles.label}>{label}</Text>
        <Text>:</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    ) : (
      <Text style={styles.emptyLabel}>{label}</Text>
    )}
    {mark}
  </>
);

/**
 * The value asks for a width of 200 but may shrink, as may the group around it, so that a narrow
 * screen squeezes the text before the mark loses its place.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    marginTop: 6,
    paddingLeft: 25,
    borderWidth: 1,
    borderColor: materialTheme.colors.text,
    borderRadius: 25,
  },
  choice: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  label: { width: 70, fontSize: 12, color: tailwindColors.gray[900] },
  value: {
    flexShrink: 1,
    width: 200,
    marginLeft: 15,
    fontSize: 16,
    fontWeight: '900',
    color: tailwindColors.gray[900],
  },
  emptyLabel: { width: 135, fontSize: 13, fontWeight: '900', color: '#2f3640' },
});
