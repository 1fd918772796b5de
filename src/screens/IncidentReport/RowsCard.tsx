/*
 * Edits a list of names as rows of ListField, without any state of its own: each change goes to
 * onChange as a whole new array. The first row bears the label and the button that adds an empty
 * row; the later ones have a button that removes them. As the first can't be removed, a list that
 * starts with one row, as in newReport, never runs empty.
 */
import Feather from '@expo/vector-icons/Feather';
import { StyleSheet, View } from 'react-native';
import { Card, StyledButton } from '@/components/kit';
import { shield } from '@/platform/shield';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';
import { ListField, type ListFieldProps } from './ListField';
import { fillRow, type Rows } from './report';

type Props = Pick<ListFieldProps, 'list' | 'form' | 'label'> & { rows: Rows; onChange: (rows: Rows) => void };

/** Any number of names from one list. */
export const RowsCard = ({ label, rows, onChange, ...field }: Props) => (
  <Card>
    {rows.map((name, row) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a row is nothing but its place
      <View key={row} role="group" aria-label={`${label} ${row + 1}`} style={styles.row}>
        <ListField
          {...field}
          label={row === 0 ? label : ''}
          value={name}
          onChange={(choice) => onChange(fillRow(rows, row, choice))}
          containerStyle={styles.field}
        />
        {row === 0 ? (
          <RowButton icon="plus-circle" label={`Tambah ${label}`} onPress={() => onChange([...rows, ''])} />
        ) : (
          <RowButton
            icon="trash-2"
            label={`Hapus ${label} ${row + 1}`}
            onPress={() => onChange(rows.filter((_, place) => place !== row))}
          />
        )}
      </View>
    ))}
  </Card>
);

/**
 * The label is given to aria-label alone, as the button shows just an icon that is hidden from
 * screen readers. It therefore has to tell the rows apart: the second row, at index 1, ends in 2.
 */
type RowButtonProps = { icon: 'plus-circle' | 'trash-2'; label: string; onPress: () => void };

const RowButton = ({ icon, label, onPress }: RowButtonProps) => {
  function press() {
    shield(); // the row below moves up under the finger
    onPress();
  }
  return (
    <StyledButton aria-label={label} onPress={press} rippleColor={colors.almostTransparentBlack} style={styles.button}>
      <Feather aria-hidden name={icon} size={24} color={tailwindColors.red900} />
    </StyledButton>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  field: { flex: 1, width: 'auto' },
  /** As high as an empty field, and reaching into the card's edge. */
  button: { width: 48, height: 56, marginRight: -8 },
});
