/*
 * Draws the input that suits one field of a report and hands each change to the caller.
 * `ReportField` picks the component by the field's kind; the small components above it hold no
 * state, so what they show is whatever `value` the caller passes back. An entry not yet made is
 * undefined, and each kind deals with that in its own way.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { PickerBox, RadioMark, RadioRow, Text, TextInput, TypedField } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import type { ServerOption } from '@/utils/serverOption';
import type { Field, FieldOf } from './report';

/**
 * Ties the field's kind to the type of its value, so a component for one kind can't be written
 * against another kind's field.
 */
type EntryProps<Kind extends Field['kind'], Value> = {
  field: FieldOf<Kind>;
  value?: Value;
  onChange: (value: Value) => void;
};

/**
 * The box grows from 45 to 80 once the chosen name has `tallFrom` letters. With nothing chosen the
 * length counts as 0. Copying the option gives the caller a new object even when the same one is
 * picked again, so a comparison by reference sees a change.
 */
const Choice = ({
  field,
  options,
  value,
  onChange,
}: EntryProps<'choice', ServerOption> & { options?: ServerOption[] }) => (
  <PickerBox
    label={field.label}
    options={options}
    value={value}
    onChoose={(option) => onChange({ ...option })} // the same one chosen again counts as a new choice
    height={(value?.name.length ?? 0) < field.tallFrom ? 45 : 80}
  />
);

const Entry = ({ field, value, onChange }: EntryProps<'text', string>) => {
  const { label, placeholder, isMultiline, isCaptioned } = field;
  const input = { label, onChangeText: onChange, multiline: isMultiline };
  // A captioned text has no placeholder and turns a missing value into an empty text; the other
  // input receives undefined as it is.
  if (isCaptioned) return <TextInput {...input} value={value ?? ''} />;
  return <TypedField {...input} placeholder={placeholder} value={value} />;
};

/**
 * The numeric keyboard is only a hint to the device: the value stays text and may hold other
 * characters, so the report's own `isReady` has to judge it.
 */
const Count = ({ field, value, onChange }: EntryProps<'count', string>) => (
  <View style={styles.count}>
    <Text style={styles.caption}>{field.label}</Text>
    <TextInput
      aria-label={field.label}
      placeholder={field.placeholder}
      keyboardType="numeric"
      value={value ?? ''}
      onChangeText={onChange}
      containerStyle={styles.number}
    />
  </View>
);

/**
 * Several may be on at once, hence checkboxes despite the radio mark. A press copies the other
 * ticks and flips its own: {} becomes { pribadi: true }, and a second press makes it false rather
 * than removing it.
 */
const Ticks = ({ field, value = {}, onChange }: EntryProps<'ticks', Record<string, boolean>>) => (
  <View role="group" aria-label={field.label}>
    <Text style={styles.heading}>{field.label}</Text>
    {Object.entries(field.options).map(([name, label]) => (
      <Pressable
        key={name}
        role="checkbox"
        aria-checked={Boolean(value[name])}
        onPress={() => onChange({ ...value, [name]: !value[name] })}
        style={({ pressed }) => [styles.tick, pressed && styles.pressed]}
      >
        <Text style={styles.caption}>{label}</Text>
        <RadioMark isOn={Boolean(value[name])} />
      </Pressable>
    ))}
  </View>
);

/**
 * `value` is unknown because a report's entries differ in type; `options` matters to choices
 * alone.
 */
type Props = { field: Field; options?: ServerOption[]; value: unknown; onChange: (value: unknown) => void };

/** One entry of a report. */
export function ReportField({ field, options, value, onChange }: Props) {
  // Narrowing `field` doesn't narrow `value`, so the cast lets both fit each branch. Nothing
  // checks this at run time: the caller must pass a value that belongs to the field's kind.
  // `onChange` is still the same function and receives its argument.
  const entry = { value, onChange } as { value: never; onChange: () => void }; // of the field's kind
  switch (field.kind) {
    case 'choice':
      return <Choice field={field} options={options} {...entry} />;
    case 'text':
      return <Entry field={field} {...entry} />;
    case 'count':
      return <Count field={field} {...entry} />;
    case 'radios':
      return <RadioRow label={field.label} options={field.options} {...entry} />;
    case 'ticks':
      return <Ticks field={field} {...entry} />;
    // A checklist ends up here and draws nothing, as its cards come from `Questions`.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  count: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  caption: { flexShrink: 1, fontSize: 14, color: colors.black },
  number: { width: 120 },
  heading: { fontSize: 14, fontWeight: '700', textTransform: 'uppercase', color: greys.text },
  tick: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48 },
  pressed: { opacity: 0.6 },
});
