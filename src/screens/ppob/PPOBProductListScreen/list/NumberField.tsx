import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon, StatusBadge, TextInput } from '@/components/kit';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { look } from '../../look';
import { hintSize } from '../../savedNumbers/hintSize';
import { SavedNumbers } from '../../savedNumbers/SavedNumbers';

type Props = {
  value: string;
  onChange: (text: string) => void;
  isForPhones: boolean;
  isDetecting: boolean;
  operatorName?: string;
};

/** The width that a character of the number or the name needs, with its share of what stands beside them. */
const CHARACTER = 17;

/** For whom something is bought. As soon as it is known whose number it is, the operator's name stands there, too. */
export function NumberField({ value, onChange, isForPhones, isDetecting, operatorName = '' }: Props) {
  const { width, fontScale } = useWindowDimensions();
  /** For the name beside the whole number. */
  const hasRoom = (value.length + operatorName.length) * CHARACTER <= width / fontScale;
  const badge = operatorName ? (
    <StatusBadge
      icon="check-circle"
      label={operatorName}
      color={look.accent}
      backgroundColor={look.tint}
      style={styles.badge}
    />
  ) : null;
  return (
    <View style={styles.area}>
      <TextInput
        value={value}
        onChangeText={onChange}
        placeholder="Masukkan nomor pelanggan / HP"
        keyboardType="phone-pad"
        maxFontSizeMultiplier={columnFontLimit} // the whole number is to be seen
        inputStyle={!value && styles.empty}
        prefix={<Icon name="phone" color={greys.muted} />}
        suffix={
          <View style={styles.end}>
            {isDetecting && <ActivityIndicator aria-hidden size="small" color={look.accent} />}
            {hasRoom && badge}
            <SavedNumbers kind={isForPhones ? 'phone' : undefined} onPick={onChange} />
          </View>
        }
      />
      {!hasRoom && badge && <View style={styles.below}>{badge}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 8, paddingVertical: 16 },
  empty: { fontSize: hintSize },
  end: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  below: { flexDirection: 'row' },
  badge: { maxWidth: '100%', paddingHorizontal: 8 },
});
