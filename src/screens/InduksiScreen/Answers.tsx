/*
 * Provides the two inputs of the induction form that are pressed rather than typed: a pair of
 * radio buttons for the screening and a list of checkboxes for the materials. Neither keeps state.
 * Both draw what the parent passes in and report a press, the first as a bare value, the second as
 * a partial change to be merged into the entries.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { type InductionEntries, materials } from './induction';

/**
 * The value goes into the submission as p_screening. as const narrows it to 1 | 0, which onChange
 * requires.
 */
const answers = [
  { value: 1, label: 'Ya', glyph: 'checkbox-marked', color: tailwindColors.lightGreen400 },
  { value: 0, label: 'Tidak', glyph: 'close-circle', color: tailwindColors.red300 },
] as const;

/**
 * value is undefined until an answer is picked. Don't test it for truth, because 0 is a real
 * answer, Tidak.
 */
type ScreeningProps = { value?: 0 | 1; onChange: (value: 0 | 1) => void };

/**
 * The strict comparison keeps a missing answer apart from 0, so both icons stay grey at first.
 * Pressing the chosen answer again reports the same value: it can be changed but not withdrawn.
 */
export const Screening = ({ value: chosen, onChange }: ScreeningProps) => (
  <View role="radiogroup" aria-label="Screening" style={[styles.row, styles.screening]}>
    <Text style={styles.heading}>Screening</Text>
    {answers.map(({ value, label, glyph, color }) => (
      <Pressable
        key={label}
        role="radio"
        aria-checked={value === chosen}
        onPress={() => onChange(value)}
        style={({ pressed }) => [styles.answer, pressed && styles.pressed]}
      >
        <Icon name={glyph} size={30} color={value === chosen ? color : tailwindColors.grey300} />
        <Text style={styles.label}>{label}</Text>
      </Pressable>
    ))}
  </View>
);

type MaterialsProps = { entries: InductionEntries; onEnter: (change: InductionEntries) => void };

/**
 * An untouched material is undefined and counts as unticked, so the first press reports true and
 * the second false. The cast is needed because Object.keys is typed as string[].
 */
export const Materials = ({ entries, onEnter }: MaterialsProps) => (
  <View role="group" aria-label="Materi Induksi">
    <Text style={styles.heading}>Materi Induksi</Text>
    {(Object.keys(materials) as (keyof typeof materials)[]).map((name) => (
      <Pressable
        key={name}
        role="checkbox"
        aria-checked={Boolean(entries[name])}
        onPress={() => onEnter({ [name]: !entries[name] })}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Text style={styles.material}>{materials[name]}</Text>
        <View style={[styles.toggle, entries[name] && styles.ticked]} />
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  screening: { flexWrap: 'wrap' },
  heading: { flexGrow: 1, fontSize: 15, fontWeight: '700', color: greys.title },
  answer: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 48, paddingRight: 4 },
  label: { fontSize: 15, color: greys.title },
  material: { flex: 1, minWidth: 0, fontSize: 14, color: greys.text },
  toggle: {
    width: 26,
    height: 26,
    borderWidth: 2,
    borderColor: greys.mark,
    borderRadius: 13,
    backgroundColor: colors.white,
  },
  ticked: { borderColor: colors.kw7orange, backgroundColor: colors.kw7orange },
  pressed: { opacity: 0.6 },
});
