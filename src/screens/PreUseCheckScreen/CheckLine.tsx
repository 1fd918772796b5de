import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { CheckMarks, type CheckRowProps, DAMAGED } from '../opr/preUseCheck/CheckMarks';

export const CheckLine = memo((row: CheckRowProps) => {
  const { name, answer } = row.item;
  return (
    <View role="group" aria-label={name} style={styles.line}>
      <Text style={styles.name}>
        {name}
        {answer.isDamage && <Text style={styles.remark}> [{answer.remark}]</Text>}
      </Text>
      <CheckMarks {...row} />
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 56, borderBottomWidth: 1, borderColor: greys.line },
  name: { flex: 1, fontSize: 15, color: greys.title },
  remark: { fontWeight: '700', color: DAMAGED },
});
