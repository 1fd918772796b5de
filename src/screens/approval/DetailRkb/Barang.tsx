/*
 * Lists the items of a request and lets an approver pick a status and give a reason for each. The
 * decisions live in the parent: both handlers pass it an updater built on `decide`, and the chosen
 * status is looked up again in `decisions` by the item's id. `choicesOf` settles for each item
 * whether controls appear, `isApprover` whether there is a save button. `isSending` locks the
 * items and the button, while `isUnderway` blocks only the button.
 */
import { type Dispatch, type SetStateAction, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, Lockable, Text } from '@/components/kit';
import type { RkbItem, RkbItemDecision } from '@/services/approval/goodsRequests';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { textOf } from '@/utils/reply';
import { EarlierDecisions } from '../EarlierDecisions';
import { type Choice, choicesOf, decide, isApprover } from './decisions';
import { ItemDecision } from './ItemDecision';
import { ItemInfo } from './ItemInfo';

type Props = {
  items: RkbItem[];
  level: string;
  decisions: RkbItemDecision[];
  setDecisions: Dispatch<SetStateAction<RkbItemDecision[]>>;
  isSending: boolean;
  /** Decisions of an earlier visit have yet to be answered. */
  isUnderway: boolean;
  onSave: () => void;
};

/** The items of a request, each with what the approver may say to it. */
export function Barang({ items, level, decisions, setDecisions, isSending, isUnderway, onSave }: Props) {
  // The updater receives the latest decisions, so quick changes in a row build on each other. It
  // also keeps `decisions` out of the dependencies, and the handler keeps its identity while
  // choices are made.
  const handleChangeStatus = useCallback(
    (id_item: RkbItem['id'], status: Choice) => setDecisions((all) => decide(all, items, id_item, { status })),
    [items, setDecisions],
  );
  // Passes on `alasan` alone, as the handler above passes `status` alone; how either joins what
  // was already decided is up to `decide`.
  const handleChangeAlasan = useCallback(
    (id_item: RkbItem['id'], alasan: string) => setDecisions((all) => decide(all, items, id_item, { alasan })),
    [items, setDecisions],
  );
  return (
    <View style={styles.items}>
      <Text role="heading" aria-level={2} style={styles.title}>
        Daftar Barang
      </Text>
      <Lockable isLocked={isSending} style={styles.items}>
        {items.map((item, position) => {
          // Depends on the approver's level and the item's own status. If it is empty, the item is
          // shown for information only, without controls.
          const choices = choicesOf(level, item.status);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: they stay where they are
            <View key={position} role="group" aria-label={textOf(item.nama_barang)} style={styles.item}>
              <ItemInfo item={item} />
              {choices.length > 0 && (
                <ItemDecision
                  item={item}
                  choices={choices}
                  status={decisions.find(({ id_item }) => id_item === item.id)?.status}
                  onChangeStatus={handleChangeStatus}
                  onChangeAlasan={handleChangeAlasan}
                />
              )}
            </View>
          );
        })}
      </Lockable>
      {isUnderway && !isSending && <EarlierDecisions />}
      {isApprover(level) && (
        <Button
          label="Simpan"
          backgroundColor={tailwindColors.red600}
          disabled={isSending || isUnderway}
          loading={isSending || isUnderway}
          onPress={onSave}
        />
      )}
    </View>
  );
}

/**
 * `items` is used twice, for the whole column and for the locked list inside it, so a new gap
 * changes the spacing in both.
 */
const styles = StyleSheet.create({
  items: { gap: 12 },
  title: { fontSize: 16, fontWeight: '700', color: greys.title },
  item: { gap: 8, padding: 12, borderWidth: 1, borderRadius: 12, borderColor: greys.line },
});
