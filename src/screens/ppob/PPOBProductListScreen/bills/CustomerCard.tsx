import { StyleSheet, View } from 'react-native';
import { Text, TextInput } from '@/components/kit';
import { greys } from '@/theme/greys';
import { FactCard } from '../../FactCard';
import { SavedNumbers } from '../../savedNumbers/SavedNumbers';
import { normalizePhone } from '../../savedNumbers/savedNumbers';
import type { Bill } from './bill';

type Props = {
  bill: Bill;
  number: string;
  onNumberChange: (number: string) => void;
  months: string;
  onMonthsChange: (months: string) => void;
};

/** Whose bill it is, and for how long it is paid where that can be chosen. */
export function CustomerCard({ bill, number, onNumberChange, months, onMonthsChange }: Props) {
  const { section, label, placeholder, savedAs, isFree } = bill.number;
  const change = (text: string) => onNumberChange(isFree ? text : normalizePhone(text));
  return (
    <FactCard title={section}>
      <TextInput
        label={label}
        value={number}
        onChangeText={change}
        placeholder={placeholder}
        keyboardType="number-pad"
        maxFontSizeMultiplier={1.5} // it has to be seen whole
        suffix={
          <View style={styles.saved}>
            <SavedNumbers kind={savedAs} onPick={change} />
          </View>
        }
        inputStyle={number ? styles.number : styles.example}
      />
      {bill.hasMonths && (
        <>
          <TextInput
            label="Jumlah Bulan"
            value={months}
            onChangeText={(text) => onMonthsChange(normalizePhone(text).slice(0, 2))}
            placeholder="1"
            keyboardType="number-pad"
          />
          <Text style={styles.hint}>Maksimum 12 bulan sekaligus.</Text>
        </>
      )}
    </FactCard>
  );
}

const styles = StyleSheet.create({
  /** Somebody reads it out, or holds it against the one on the meter. */
  number: { fontSize: 18, fontWeight: '600', letterSpacing: 0.5 },
  example: { fontSize: 13 },
  saved: { marginRight: -10 }, // its glyph stands above the chevrons
  hint: { fontSize: 12, color: greys.muted },
});
