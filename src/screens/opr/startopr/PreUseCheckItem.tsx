/*
 * Draws one row of the check: the component's name, its remark if damaged, a mark if the answer is
 * missing, and the buttons of CheckMarks. It holds no state; the whole row is handed on to
 * CheckMarks, whose answer returns as a new item.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { CheckMarks, type CheckRowProps, DAMAGED, NORMAL } from '../preUseCheck/CheckMarks';
import { MissingMark } from '../preUseCheck/Needed';

/** One component of the unit. Its colour tells the answer from afar. */
export const PreUseCheckItem = memo((row: CheckRowProps) => {
  const { name, answer } = row.item;
  // Three cases are kept apart: false turns the card green, true turns it red and shows the
  // remark, and anything else leaves it white. Hence the strict comparisons below: a plain falsy
  // test would paint an unanswered row as normal.
  const { isDamage, remark } = answer;
  return (
    <View
      ref={row.ref}
      role="group"
      aria-label={name}
      style={[styles.card, isDamage === false && styles.normal, isDamage === true && styles.damaged]}
    >
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        {isDamage && (
          <View style={styles.badge}>
            <Icon name="alert-circle" size={14} color={DAMAGED} />
            <Text style={styles.remark}>{remark}</Text>
          </View>
        )}
        {row.isMissing && <MissingMark text="Belum dijawab" />}
      </View>
      <CheckMarks {...row} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingVertical: 8,
    paddingLeft: 14,
    paddingRight: 4,
    borderWidth: 1,
    borderColor: '#e2e8f0',
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  normal: { borderColor: NORMAL, backgroundColor: '#f0fdf4' },
  damaged: { borderColor: DAMAGED, backgroundColor: '#fef2f2' },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 15, fontWeight: '500', color: greys.title },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  remark: { flexShrink: 1, fontSize: 13, color: DAMAGED },
});
