/*
 * Draws the choices for one item as a radio group, with a text field for the reason beneath. The
 * chosen status is held by the parent and comes back as a prop, while the typed reason is kept
 * here and also reported upwards.
 */
import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text, TextInput } from '@/components/kit';
import type { RkbItem } from '@/services/approval/goodsRequests';
import { greys } from '@/theme/greys';
import { textOf } from '@/utils/reply';
import type { Choice } from './decisions';
import { RadioButton } from './RadioButton';

type Props = {
  item: RkbItem;
  choices: readonly Choice[];
  /** What has been chosen so far. */
  status?: string;
  /**
   * Both handlers take the item's id, so one pair can serve a whole list. The memo compares props
   * by identity, so the parent must pass the same functions from drawing to drawing; choicesOf
   * helps by returning shared arrays.
   */
  onChangeStatus: (id_item: RkbItem['id'], status: Choice) => void;
  onChangeAlasan: (id_item: RkbItem['id'], alasan: string) => void;
};

/** What the approver says to an item, and why. Memorised: an answer draws its own item again, and no other. */
export const ItemDecision = memo(({ item, choices, status, onChangeStatus, onChangeAlasan }: Props) => {
  const [reason, setReason] = useState(''); // a decision that nobody has touched holds "-"

  // Passes the text on untrimmed at every change; clearing the field reports an empty reason, not
  // the "-" it began with.
  function changeReason(text: string) {
    setReason(text);
    onChangeAlasan(item.id, text);
  }
  return (
    <View style={styles.decision}>
      <View role="radiogroup" aria-label={textOf(item.nama_barang)}>
        {choices.map((choice) => (
          <Pressable
            key={choice}
            role="radio"
            aria-checked={choice === status}
            onPress={() => onChangeStatus(item.id, choice)}
            style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
          >
            <View aria-hidden style={styles.mark}>
              <RadioButton checked={choice === status} disabled />
            </View>
            <Text style={styles.label}>{choice}</Text>
          </Pressable>
        ))}
      </View>
      <TextInput label="Alasan" value={reason} onChangeText={changeReason} />
    </View>
  );
});

/**
 * The mark ignores pointers, so a press on the ring reaches the row around it, which is what
 * reports the choice.
 */
const styles = StyleSheet.create({
  decision: { gap: 8, paddingTop: 4, borderTopWidth: 1, borderTopColor: greys.line },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  pressed: { opacity: 0.6 },
  mark: { pointerEvents: 'none' },
  label: { flex: 1, fontSize: 15, fontWeight: '700', color: greys.title },
});
