import { Pressable, StyleSheet, View } from 'react-native';
import { Button, Icon, ScrollView, Sheet, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { type Filters, months, years } from './documentList';

type Props = {
  visible: boolean;
  filters: Filters;
  /** The list follows at once. */
  onChange: (change: Partial<Filters>) => void;
  onClose: () => void;
};

const TITLE = 'Filter Berdasarkan Tanggal';

export const DateSheet = ({ visible, filters, onChange, onClose }: Props) => (
  <Sheet visible={visible} onClose={onClose} label={TITLE} style={styles.sheet}>
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        {TITLE}
      </Text>
      <Pressable
        role="button"
        aria-label="Tutup"
        hitSlop={10}
        onPress={onClose}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Icon name="close" size={24} color={greys.muted} />
      </Pressable>
    </View>
    <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
      <Options title="Tahun" options={years} chosen={filters.year} onChoose={(year) => onChange({ year })} />
      <Options title="Bulan" options={months} chosen={filters.month} onChoose={(month) => onChange({ month })} />
    </ScrollView>
    <Button label="Terapkan Filter" backgroundColor="#2196F3" onPress={onClose} containerStyle={styles.button} />
  </Sheet>
);

type OptionsProps = { title: string; options: string[]; chosen: string; onChoose: (option: string) => void };

const Options = ({ title, options, chosen, onChoose }: OptionsProps) => (
  <View>
    <Text style={styles.section}>{title}</Text>
    <View role="radiogroup" aria-label={title} style={styles.options}>
      {options.map((option) => {
        const isChosen = option === chosen;
        return (
          <Pressable
            key={option}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(option)}
            style={({ pressed }) => [styles.option, isChosen && styles.chosen, pressed && styles.pressed]}
          >
            <Text style={[styles.label, isChosen && styles.chosenLabel]}>{option}</Text>
          </Pressable>
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  sheet: { maxHeight: '80%' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 20, paddingBottom: 12 },
  title: { flex: 1, fontSize: 17, fontWeight: '700', color: greys.title },
  pressed: { opacity: 0.6 },
  scroll: { flexGrow: 0 },
  content: { gap: 20, paddingHorizontal: 20, paddingBottom: 16 },
  section: { marginBottom: 8, fontSize: 14, fontWeight: '600', color: greys.text },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  option: {
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 20,
    backgroundColor: greys.fill,
  },
  chosen: { borderColor: '#2196F3', backgroundColor: '#2196F3' },
  label: { fontSize: 13, fontWeight: '500', color: greys.text },
  chosenLabel: { color: '#FFFFFF' },
  button: { width: 'auto', marginHorizontal: 20, marginTop: 4, marginBottom: 16 },
});
