/*
 * Offers one group of radio options in a sheet. It keeps no choice of its own: a press goes
 * straight to `onChoose`, and the mark moves once the caller passes the new `chosen` back. The
 * button at the foot and the cross therefore only close the sheet, and closing takes nothing back.
 */
import { StyleSheet } from 'react-native';
import { FootButton } from '@/components/kit/FootButton';
import { List } from '@/components/kit/List';
import { RadioListTile } from '@/components/kit/RadioListTile';
import { Sheet } from '@/components/kit/Sheet';
import { SheetHeader } from '@/components/kit/SheetHeader';
import { Text } from '@/components/Text';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';

export type DocumentFilter = {
  /** What is chosen: "Year". */
  label: string;
  /** The choice that leaves nothing out. */
  all: string;
  /**
   * Each one serves as its own key, text and value, so they must differ from one another. "" must
   * not be among them, since the list puts it first itself and shows it under the text of `all`.
   */
  options: readonly string[];
  /** "" for all. */
  chosen: string;
  /**
   * Gets the option as it stands in `options`, or "" for the first row, never the text of `all`.
   */
  onChoose: (option: string) => void;
};

type Props = DocumentFilter & { visible: boolean; onClose: () => void };

/**
 * Shared with the button that opens the sheet, so both are announced alike.
 */
export const FILTER = 'Filter Documents';

/** The list behind it follows each choice at once. */
export const FilterSheet = ({ visible, onClose, label, all, options, chosen, onChoose }: Props) => (
  <Sheet visible={visible} onClose={onClose} closesByTap={false} label={FILTER} style={styles.sheet}>
    <SheetHeader title={FILTER} onClose={onClose} />
    <Text role="heading" style={styles.label}>
      {label}
    </Text>
    <List
      role="radiogroup"
      accessibilityLabel={label}
      data={['', ...options]}
      extraData={chosen}
      keyExtractor={(option) => option}
      renderItem={({ item: option }) => (
        <RadioListTile
          label={option || all}
          selected={option === chosen}
          onPress={() => onChoose(option)}
          icon="check-circle"
          color={tailwindColors.red700}
          style={[styles.option, option === chosen && styles.chosen]}
          labelStyle={option === chosen && styles.chosenLabel}
        />
      )}
      style={styles.list}
      contentContainerStyle={styles.options}
    />
    <FootButton label="Apply Filter" onPress={onClose} />
  </Sheet>
);

/**
 * The sheet stops at 70% of the height and only the list may shrink in it, so many options scroll
 * between the heading and the button.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: '70%' },
  label: { marginTop: 4, marginHorizontal: 20, fontSize: 14, fontWeight: '600', color: greys.text },
  list: { flexGrow: 0, flexShrink: 1 },
  options: { gap: 8, paddingVertical: 12, paddingHorizontal: 20 },
  option: { paddingVertical: 6, paddingHorizontal: 12, borderWidth: 1, borderColor: greys.line, borderRadius: 12 },
  chosen: { borderColor: tailwindColors.red200, backgroundColor: tailwindColors.red50 },
  chosenLabel: { color: tailwindColors.red700 },
});
