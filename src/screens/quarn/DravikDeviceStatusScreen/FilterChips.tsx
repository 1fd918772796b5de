/*
 * Draws the filter rows, each a strip of chips that scrolls sideways. `TypeChips` and
 * `ModuleChips` give `ChipRow` a label, colours and the contents of a chip, and pass the caller's
 * options and selection through. No selection is stored here: a press works out the next one with
 * `toggle` and hands it to `onChange`, and the chip changes colour once the caller passes that
 * back.
 */
import type { ReactNode } from 'react';
import { type ColorValue, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { pressFeedback, ScrollView, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { EquipmentIcon } from './EquipmentIcon';
import { toggle } from './filter';

type Row = { options: readonly string[]; selection: readonly string[]; onChange: (selection: string[]) => void };

type Look = {
  label: string;
  fill: ColorValue;
  selectedFill: ColorValue;
  /**
   * A function, because the text colour depends on whether the chip is selected, which `ChipRow`
   * works out for each option.
   */
  children: (option: string, color: ColorValue) => ReactNode;
};

/** Several can be on at once. Nothing is offered where there is nothing to choose. */
function ChipRow({ options, selection, onChange, label, fill, selectedFill, children }: Row & Look) {
  // A row that disappears leaves the caller's selection as it was.
  if (options.length < 2) return null;
  return (
    <ScrollView
      horizontal
      role="group"
      accessibilityLabel={label}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {options.map((option) => {
        const isSelected = selection.includes(option);
        const look = { backgroundColor: isSelected ? selectedFill : fill };
        // `toggle` and the key get the option as it came; capitals are for display and speech. The
        // spoken label also holds the full name where the visible text is cut.
        return (
          <Pressable
            key={option}
            role="checkbox"
            aria-checked={isSelected}
            aria-label={option.toUpperCase()}
            onPress={() => onChange(toggle(selection, option))}
            {...pressFeedback(colors.almostTransparentBlack, [styles.chip, look])}
          >
            {children(option, isSelected ? colors.white : '#2d3436')}
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

export function TypeChips(row: Row) {
  const size = useWindowDimensions().width > 1000 ? 35 : 20;
  return (
    <ChipRow {...row} label="Type" fill="#f1f2f6" selectedFill="#0984e3">
      {(type, color) => (
        <>
          <EquipmentIcon type={type} size={size} color={color} />
          <Text style={[styles.text, { color }]}>{type.toUpperCase()}</Text>
        </>
      )}
    </ChipRow>
  );
}

/**
 * The text is cut to eight characters before it is trimmed, so a space left at the cut goes too:
 * 'abcdefg hij' shows as 'ABCDEFG'. Names that start with the same eight characters look alike but
 * remain separate options.
 */
export const ModuleChips = (row: Row) => (
  <ChipRow {...row} label="Module" fill={colors.white} selectedFill="#e1b12c">
    {(module, color) => <Text style={[styles.text, { color }]}>{module.slice(0, 8).trim().toUpperCase()}</Text>}
  </ChipRow>
);

/**
 * The minimum sizes keep a chip with a very short code large enough to press.
 */
const styles = StyleSheet.create({
  row: { gap: 6 },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 44,
    minHeight: 36,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: greys.line,
    borderRadius: 10,
  },
  text: { fontSize: 12, fontWeight: '600' },
});
