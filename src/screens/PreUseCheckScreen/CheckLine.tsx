/*
 * Draws one line of the checklist, with the name on the left and the marks on the right. The props
 * go on to CheckMarks as they came.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { CheckMarks, type CheckRowProps, DAMAGED } from '../opr/preUseCheck/CheckMarks';
import { MissingMark } from '../opr/preUseCheck/Needed';

/**
 * memo compares props by identity, so an answer changed inside the same item object would not be
 * drawn; the item has to be replaced.
 */
export const CheckLine = memo((row: CheckRowProps) => {
  const { name, answer } = row.item;
  // The remark sits inside the name's Text and so wraps along with it.
  return (
    <View ref={row.ref} role="group" aria-label={name} style={styles.line}>
      <View style={styles.texts}>
        <Text style={styles.name}>
          {name}
          {answer.isDamage && <Text style={styles.remark}> [{answer.remark}]</Text>}
        </Text>
        {row.isMissing && <MissingMark text="Belum dijawab" />}
      </View>
      <CheckMarks {...row} />
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 56, borderBottomWidth: 1, borderColor: greys.line },
  texts: { flex: 1 },
  name: { fontSize: 15, color: greys.title },
  remark: { fontWeight: '700', color: DAMAGED },
});
