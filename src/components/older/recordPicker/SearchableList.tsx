import { type ComponentProps, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { RecordPicker } from '@/components/kit/recordPicker/RecordPicker';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { type Reply, textOf } from '@/utils/reply';

type Props = Pick<ComponentProps<typeof RecordPicker<Reply>>, 'records' | 'searched'> & {
  /** What has been chosen: the first field of a record, which is also what its row says. */
  value?: string;
  /** Of the search. */
  title: string;
  onChoose: (value: string) => void;
  onConfirm: () => void;
  onReset: () => void;
  /** Offers a QR code in place of the search's glyph. */
  scannable?: boolean;
  onScan?: () => void;
};

const firstOf = (record: Reply) => textOf(Object.values(record)[0]);

/** Records of any kind, and then the chosen one, to be confirmed. */
export function SearchableList({ value, title, onChoose, onConfirm, onReset, scannable, onScan, ...list }: Props) {
  const choose = useCallback((record?: Reply) => record && onChoose(firstOf(record)), [onChoose]);
  if (!value)
    return (
      <RecordPicker
        {...list}
        onSet={choose}
        nameOf={firstOf}
        title={title}
        placeholder={title}
        onScan={scannable ? onScan : undefined}
        canRefresh={false}
      />
    );
  return (
    <View style={styles.choice}>
      <Text role="heading" style={styles.heading}>
        UNIT
      </Text>
      <Text style={styles.value}>{value}</Text>
      <Button label="CHECK IN" backgroundColor={colors.primary} onPress={onConfirm} />
      <Button label="CHANGE" backgroundColor={colors.white} foregroundColor={colors.primary} onPress={onReset} />
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { gap: 16, padding: 24 },
  heading: { fontSize: 16, textAlign: 'center', color: greys.muted },
  value: { marginBottom: 8, fontSize: 36, fontWeight: '700', textAlign: 'center', color: greys.title },
});
