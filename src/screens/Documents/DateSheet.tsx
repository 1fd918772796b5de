/*
 * Shows a sheet in which a year and a month are picked as two groups of chips. It holds no choice
 * of its own: the chosen values come from the filters passed in, and a press reports only the part
 * that changed, leaving the merge to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Button, ScrollView, Sheet, SheetHeader, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { type Filters, months, years } from './documentList';
import { FilterChip } from './FilterChip';

type Props = {
  visible: boolean;
  filters: Filters;
  /** The list follows at once. */
  onChange: (change: Partial<Filters>) => void;
  onClose: () => void;
};

/**
 * Serves as the sheet's accessible label and as its visible title, so the two stay the same.
 */
const TITLE = 'Filter Berdasarkan Tanggal';

/**
 * The button at the foot only closes the sheet, just as the header does, because each press has
 * already been applied. Closing therefore never undoes a choice.
 */
export const DateSheet = ({ visible, filters, onChange, onClose }: Props) => (
  <Sheet visible={visible} onClose={onClose} label={TITLE} style={styles.sheet}>
    <SheetHeader icon="calendar" color="#2196F3" backgroundColor="#E3F2FD" title={TITLE} onClose={onClose} />
    <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
      <Options title="Tahun" options={years} chosen={filters.year} onChoose={(year) => onChange({ year })} />
      <Options title="Bulan" options={months} chosen={filters.month} onChoose={(month) => onChange({ month })} />
    </ScrollView>
    <Button label="Terapkan Filter" backgroundColor="#1976D2" onPress={onClose} containerStyle={styles.button} />
  </Sheet>
);

type OptionsProps = { title: string; options: string[]; chosen: string; onChoose: (option: string) => void };

/**
 * Exactly one chip should match the chosen string, which is why the group has the radio role. The
 * option is also the React key, so a list must not contain the same text twice.
 */
const Options = ({ title, options, chosen, onChoose }: OptionsProps) => (
  <View>
    <Text style={styles.section}>{title}</Text>
    <View role="radiogroup" aria-label={title} style={styles.options}>
      {options.map((option) => (
        <FilterChip
          key={option}
          role="radio"
          aria-checked={option === chosen}
          label={option}
          isOn={option === chosen}
          onPress={() => onChoose(option)}
        />
      ))}
    </View>
  </View>
);

/**
 * The sheet stops at 80% of the height. The scroll area does not grow beyond its content, so a
 * short list leaves no gap above the button.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: '80%' },
  scroll: { flexGrow: 0 },
  content: { gap: 20, paddingTop: 12, paddingHorizontal: 20, paddingBottom: 16 },
  section: { marginBottom: 8, fontSize: 14, fontWeight: '600', color: greys.text },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: { width: 'auto', marginHorizontal: 20, marginTop: 4, marginBottom: 16 },
});
