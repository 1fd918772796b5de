/*
 * Lets the user put together the ordered list of approvers for a request. A sheet offers those not
 * yet selected and appends the chosen one at the end; the arrows and the cross on each row reorder
 * or remove. The selection belongs to the parent: each action builds a new array and hands it to
 * onChange, and only the open state of the sheet is kept here.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ChoiceSheet, type Mark, Text } from '@/components/kit';
import { shield } from '@/platform/shield';
import type { ReimbursementApprover } from '@/services/ess/reimbursement';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { QuietButton } from './QuietButton';

type Props = {
  available: ReimbursementApprover[];
  /** In the order in which they decide. */
  selected: ReimbursementApprover[];
  onChange: (selected: ReimbursementApprover[]) => void;
  /**
   * Ties the picker to the form's checks: the ref is attached to the whole picker, and an error
   * highlights the note that nobody is selected.
   */
  mark?: Mark;
};

const NOBODY = 'Tidak ada PIC tersedia';

/**
 * The trim removes the space that is left over when the position or the email is empty.
 */
const toText = ({ approverName, approverPosition, approverEmail }: ReimbursementApprover) => ({
  primary: approverName,
  secondary: `${approverPosition} ${approverEmail}`.trim(),
});

/** Who decides on the request, one after the other. */
export function ApproverPicker({ available, selected, onChange, mark }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  // Compared by id and not by object, since the two lists may hold different objects for the same
  // person. Leaving out those already selected keeps anyone from being added twice, and so keeps
  // the row keys unique.
  const offer = available.filter(({ id }) => !selected.some((chosen) => chosen.id === id));

  // Moves and removals go through here because they shift the rows. Adding happens in the sheet
  // and calls onChange directly.
  function change(to: ReimbursementApprover[]) {
    shield(); // another one lies under the finger
    onChange(to);
  }
  // The step must stay within the list. The first row therefore has no up arrow and the last no
  // down arrow; an index of -1 would make splice count from the end.
  function move(position: number, step: -1 | 1) {
    // Copied first, because splice changes the array in place and this one belongs to the parent.
    const moved = [...selected];
    // The inner splice runs first and takes the approver out, then the outer one puts it back one
    // place further. With A, B, C, moving C up removes it to leave A, B and inserts it at 1, which
    // gives A, C, B. Moving A down leaves B, C and gives B, A, C.
    moved.splice(position + step, 0, ...moved.splice(position, 1));
    change(moved);
  }

  return (
    <View ref={mark?.ref} style={styles.picker}>
      <QuietButton
        label={offer.length > 0 ? '+ Tambah PIC' : NOBODY}
        disabled={offer.length === 0}
        onPress={() => setIsOpen(true)}
      />
      {selected.length === 0 && (
        <Text style={[styles.note, mark?.error && styles.missing]}>Belum ada PIC yang dipilih</Text>
      )}
      {selected.map(({ id, approverName, approverPosition, approverEmail }, position) => (
        <View key={id} style={styles.row}>
          <View style={styles.badge}>
            <Text style={styles.number}>{position + 1}</Text>
          </View>
          <View style={styles.texts}>
            <View style={styles.top}>
              <Text style={styles.name}>{approverName}</Text>
              {position > 0 && <Action glyph="▲" name={`Naikkan ${approverName}`} onPress={() => move(position, -1)} />}
              {position < selected.length - 1 && (
                <Action glyph="▼" name={`Turunkan ${approverName}`} onPress={() => move(position, 1)} />
              )}
              <Action
                glyph="✕"
                name={`Hapus ${approverName}`}
                isRed
                onPress={() => change(selected.filter((chosen) => chosen.id !== id))}
              />
            </View>
            <Text style={styles.detail}>{[approverPosition, approverEmail].filter(Boolean).join(' • ')}</Text>
          </View>
        </View>
      ))}
      <ChoiceSheet
        visible={isOpen}
        title="Pilih PIC Approver"
        icon="account-check"
        choices={offer}
        toText={toText}
        onChoose={(approver) => onChange([...selected, approver])}
        onClose={() => setIsOpen(false)}
        emptyText={NOBODY}
      />
    </View>
  );
}

/**
 * The name is what a screen reader says in place of the glyph. It includes the approver, so that
 * the same arrow on different rows can be told apart.
 */
type ActionProps = { glyph: string; name: string; isRed?: boolean; onPress: () => void };

/**
 * The touch area grows only upwards and downwards, to 36 + 8 + 8 = 52. The buttons stand side by
 * side with a gap of 4, and wider areas would overlap.
 */
const Action = ({ glyph, name, isRed = false, onPress }: ActionProps) => (
  <Pressable
    role="button"
    aria-label={name}
    hitSlop={{ top: 8, bottom: 8 }}
    onPress={onPress}
    style={({ pressed }) => [styles.action, pressed && styles.pressed]}
  >
    <Text style={[styles.glyph, isRed && styles.red]}>{glyph}</Text>
  </Pressable>
);

/**
 * The name takes the free width of its line, which keeps the action buttons at the right edge
 * however short it is.
 */
const styles = StyleSheet.create({
  picker: { gap: 12 },
  note: { fontSize: 13, color: greys.muted },
  missing: { fontWeight: '600', color: colors.primary },
  row: {
    flexDirection: 'row',
    gap: 8,
    paddingTop: 6,
    paddingBottom: 12,
    paddingLeft: 12,
    paddingRight: 4,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 12,
  },
  badge: {
    width: 28,
    height: 28,
    marginTop: 4,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tailwindColors.blue600,
  },
  number: { fontSize: 13, fontWeight: '700', color: colors.white },
  texts: { flex: 1, minWidth: 0 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flex: 1, fontSize: 14, fontWeight: '600', color: greys.title },
  detail: { fontSize: 12, color: greys.muted },
  action: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  glyph: { fontSize: 16, color: greys.text },
  red: { color: colors.primary },
  pressed: { opacity: 0.5 },
});
