import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { Text } from '../Text';
import { TitledSheet } from '../TitledSheet';
import { EmptyData } from './EmptyData';
import { type GlyphName, Icon } from './Icon';
import type { SheetItemText } from './ListSelectionSheet';

type Props<Choice> = Pick<ComponentProps<typeof TitledSheet>, 'visible' | 'title' | 'onClose'> & {
  icon?: GlyphName;
  choices: readonly Choice[];
  /** It is marked. Without one the rows only lead on. */
  isChosen?: (choice: Choice) => boolean;
  /** No two choices read alike. */
  toText: (choice: Choice) => SheetItemText;
  /** The sheet closes by itself. */
  onChoose: (choice: Choice) => void;
  emptyText?: string;
};

/** One of a few choices, all in view without a search. Whoever closes it has changed nothing. */
export const ChoiceSheet = <Choice,>({
  icon = 'format-list-bulleted',
  choices,
  isChosen,
  toText,
  onChoose,
  onClose,
  emptyText = 'Tidak ada pilihan',
  ...sheet
}: Props<Choice>) => (
  <TitledSheet
    {...sheet}
    icon={icon}
    color={colors.blue}
    backgroundColor={tailwindColors.blue100}
    onClose={onClose}
    style={styles.sheet}
  >
    <View role={isChosen && 'radiogroup'} aria-label={sheet.title} style={styles.rows}>
      {choices.length === 0 && <EmptyData text={emptyText} />}
      {choices.map((choice) => {
        const { primary, secondary } = toText(choice);
        const isOn = isChosen?.(choice);
        return (
          <Pressable
            key={`${primary} ${secondary}`}
            role={isChosen ? 'radio' : 'button'}
            aria-checked={isOn}
            onPress={() => {
              onChoose(choice);
              onClose();
            }}
            style={({ pressed }) => [styles.row, isOn && styles.chosenRow, pressed && styles.pressed]}
          >
            <View style={styles.texts}>
              <Text style={[styles.primary, isOn && styles.chosen]}>{primary}</Text>
              {secondary ? <Text style={styles.secondary}>{secondary}</Text> : null}
            </View>
            {isOn && <Icon name="check" size={22} color={colors.blue} />}
          </Pressable>
        );
      })}
    </View>
  </TitledSheet>
);

const styles = StyleSheet.create({
  sheet: { maxHeight: '70%' },
  rows: { paddingHorizontal: 12, paddingBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  chosenRow: { backgroundColor: tailwindColors.blue50 },
  pressed: { backgroundColor: greys.fill },
  texts: { flex: 1 },
  primary: { fontSize: 15, fontWeight: '500', color: greys.title },
  chosen: { fontWeight: '700', color: tailwindColors.blue700 },
  secondary: { fontSize: 13, color: greys.muted },
});
