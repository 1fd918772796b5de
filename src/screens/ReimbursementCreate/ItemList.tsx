/*
 * Draws the expenses of a request as a stack of cards in which name, amount, date, note and
 * attachment are entered. The items belong to the parent: a card reports the id of its item
 * together with the field that changed, and gets the new item back as a prop. The cards are
 * memoized, so this stays cheap only while the props of the other cards keep their identity.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  Card,
  DateField,
  FileUploadPlaceholder,
  type Mark,
  pickFile,
  Text,
  TextInput,
  useSinglePress,
} from '@/components/kit';
import { shield } from '@/platform/shield';
import type { PickedFile } from '@/platform/types';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { toTanggal } from '@/utils/FormatDate';
import type { Entry, ReimbursementItem } from './reimbursementForm';

type Change = {
  /** By the item's id: a large file takes a while to arrive, and the user types on. Both last from drawing to drawing. */
  onChangeItem: (id: number, change: Partial<ReimbursementItem>) => void;
  onRemoveItem: (id: number) => void;
  /**
   * Decided by the parent for all cards at once; when false, no card shows its remove button.
   */
  canRemove: boolean;
};

/**
 * Marks are looked up by field and item id, for instance "amount 3", and not by position, so they
 * stay with their item when an earlier one is removed. A mark is also a prop of a memoized card,
 * so a new object on each drawing would draw the card again.
 */
type Props = Change & { items: ReimbursementItem[]; markOf: (entry: Entry) => Mark | undefined };

/** One card for each expense. */
export const ItemList = ({ items, markOf, ...change }: Props) =>
  items.map((item, position) => (
    <ItemCard
      key={item.id}
      item={item}
      position={position}
      nameMark={markOf(`itemName ${item.id}`)}
      amountMark={markOf(`amount ${item.id}`)}
      {...change}
    />
  ));

type CardProps = Change & { item: ReimbursementItem; position: number; nameMark?: Mark; amountMark?: Mark };

/**
 * Offers documents as well as images. The callback runs later, once a file has been picked.
 */
const pickImageSource = (onPick: (file: PickedFile) => void) =>
  pickFile({ title: 'Pilih Lampiran', text: 'Pilih sumber file', documents: 'Dokumen' }, onPick);

/** What is typed into one card draws that card alone. */
const ItemCard = memo(({ item, position, nameMark, amountMark, onChangeItem, onRemoveItem, canRemove }: CardProps) => {
  // Sends only the field that changed. Sending the whole item would let a file that arrives late
  // overwrite what was typed in the meantime.
  const change = (entry: Partial<ReimbursementItem>) => onChangeItem(item.id, entry);
  // Called without a file it sends attachment as undefined, and this is how an attachment is
  // removed.
  const attach = (attachment?: PickedFile) => change({ attachment });
  // Counts by position, so the cards are renumbered after a removal, while the id and the key stay
  // the same.
  const name = `Item #${position + 1}`;
  function remove() {
    shield(); // the next item moves up under the finger
    onRemoveItem(item.id);
  }
  // The amount is kept as a string of digits, since everything else is dropped while typing:
  // "1.500.000" becomes "1500000". A decimal comma goes too, so "12,50" becomes "1250". An emptied
  // field stays an empty string and does not turn into 0.
  return (
    <Card role="group" aria-label={name}>
      <View style={styles.header}>
        <Text role="heading" aria-level={3} style={styles.title}>
          {name}
        </Text>
        {canRemove && <RedButton label="Hapus" onPress={remove} />}
      </View>
      <TextInput
        {...nameMark}
        label="Nama Item"
        value={item.itemName}
        onChangeText={(itemName) => change({ itemName })}
        placeholder="Nama item"
      />
      <TextInput
        {...amountMark}
        label="Jumlah (Rp)"
        value={item.amount}
        onChangeText={(text) => change({ amount: text.replace(/\D/g, '') })}
        placeholder="0"
        keyboardType="number-pad"
      />
      <DateField
        label="Tanggal (opsional)"
        value={item.date}
        onChange={(date) => change({ date })}
        format={formatDisplayDate}
        placeholder="Pilih tanggal"
      />
      <TextInput
        label="Keterangan (opsional)"
        value={item.description}
        onChangeText={(description) => change({ description })}
        placeholder="Keterangan"
        multiline
        numberOfLines={2}
      />
      <View style={styles.attachment}>
        <FileUploadPlaceholder
          label="Lampiran (opsional)"
          icon={item.attachment ? 'paperclip' : 'upload'}
          placeholderText={item.attachment?.name || 'Pilih file / foto'}
          imageContainerStyle={styles.box}
          onPress={() => pickImageSource(attach)}
        />
        {item.attachment && <RedButton label="Hapus lampiran" onPress={() => attach()} />}
      </View>
    </Card>
  );
});

/** 07 Mei 2025 */
const formatDisplayDate = (date: string) => toTanggal(date, 2);

type RedButtonProps = { label: string; onPress: () => void };

/**
 * A component of its own because useSinglePress is a hook. The buttons come and go with canRemove
 * and the attachment, and calling the hook under such a condition inside the card would break the
 * order of its hooks.
 */
const RedButton = ({ label, onPress }: RedButtonProps) => (
  <Pressable
    role="button"
    hitSlop={12}
    onPress={useSinglePress(onPress)}
    style={({ pressed }) => pressed && styles.pressed}
  >
    <Text style={styles.red}>{label}</Text>
  </Pressable>
);

/**
 * The attachment column aligns to the start, so its remove button is only as wide as its label and
 * not the whole card.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { fontSize: 15, fontWeight: '700', color: greys.title },
  attachment: { alignItems: 'flex-start', gap: 10 },
  /** As high as a long file name needs. */
  box: { height: 'auto', minHeight: 104 },
  red: { fontSize: 14, fontWeight: '600', color: colors.primary },
  pressed: { opacity: 0.6 },
});
