import { StyleSheet } from 'react-native';
import { Text, TextInput } from '@/components/kit';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { FactCard } from '../../FactCard';
import { hintSize } from '../../savedNumbers/hintSize';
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
        maxFontSizeMultiplier={columnFontLimit} // the whole number is to be seen
        suffix={<SavedNumbers kind={savedAs} onPick={change} />}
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
            maxFontSizeMultiplier={columnFontLimit} // as the field above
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
  example: { fontSize: hintSize },
  hint: { fontSize: 12, color: greys.muted },
});
