/*
 * Lays out the pre-use check around the state that usePreUseCheck holds. Marks on the rows go back
 * through setDamage, remarks through their own dialog, and the leader and footer fields through
 * enter. The order is enforced by what is drawn: rows must have loaded before a leader can be
 * chosen, and a leader must be there before the footer offers to send.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyData, ForemanList, Icon, LoadedContent, LoadingModal, PickerDialog, Text } from '@/components/kit';
import { useBackBlocked } from '@/context/useBackBlocked';
import type { GroupLeader } from '@/services/operation/preUseCheck';
import { greys } from '@/theme/greys';
import { DAMAGED, NORMAL } from '../preUseCheck/CheckMarks';
import { CheckRows } from '../preUseCheck/CheckRows';
import { Needed } from '../preUseCheck/Needed';
import { RemarkDialog } from '../preUseCheck/RemarkDialog';
import { usePreUseCheck } from '../preUseCheck/usePreUseCheck';
import { FooterComponent } from './FooterComponent';
import { PreUseCheckItem } from './PreUseCheckItem';
import { SelectorCard } from './SelectorCard';

/** The check of the unit that is about to start, at the foot of the form that starts it. */
export function PreUseCheckScreen(props: Parameters<typeof usePreUseCheck>[0]) {
  // StartOperationScreen changes this component's key after a failed start or check, so the hook
  // then mounts anew. Whatever has to outlive that must sit outside, as the kept ref in the props
  // does.
  const check = usePreUseCheck(props);
  const { cn, form, entries, enter, needs, setDamage, showRemarkDialog, remarkDialog, isSending } = check;
  // Undefined until the entries are there and a leader is among them. With an empty choice,
  // setLeader clears hazard, status and note along with the leader; the footer disappears in the
  // same step, so no hidden answers stay behind it.
  const leader = entries?.leader;
  /** What is said about the unit goes with the one who is to read it. */
  const setLeader = useCallback(
    (leader: GroupLeader | '') =>
      enter(leader ? { leader } : { leader: undefined, hazard: undefined, status: undefined, note: '' }),
    [enter],
  );
  // Only the selector card opens the dialog and only onClose shuts it. Picking a leader leaves it
  // open, so the choice can still be changed before confirming.
  const [isChoosingLeader, setIsChoosingLeader] = useState(false);
  useBackBlocked();

  // LoadedContent wraps just the rows and what follows from them, so the code number, the legend
  // and the dialogs stay mounted while the form loads. Its children are built before it decides
  // what to show, which is why entries is read with a question mark. Zero rows count like no
  // entries: "No data" appears, without leader or footer.
  return (
    <View role="region" aria-label="Pre Use Check" style={styles.check}>
      <View style={styles.line}>
        <Icon name="check-circle" size={26} color="#F79F1F" />
        <Text role="heading" aria-level={2} style={styles.title}>
          Pre Use Check
        </Text>
      </View>
      <View style={styles.card}>
        <Text style={styles.caption}>Code Number</Text>
        <Text style={styles.code}>{cn}</Text>
      </View>
      <View style={styles.card}>
        <View style={styles.line}>
          <Text style={styles.legend}>Opsi :</Text>
          <View style={styles.line}>
            <Icon name="checkbox-marked-circle" size={20} color={NORMAL} />
            <Text style={styles.legend}>Normal</Text>
          </View>
          <View style={styles.line}>
            <Icon name="close-circle" size={20} color={DAMAGED} />
            <Text style={styles.legend}>Terjadi Kerusakan</Text>
          </View>
        </View>
        <Text style={styles.caption}>
          Jika komponen tidak terpasang pada unit silakan pilih opsi rusak dan berikan keterangan "NA"
        </Text>
      </View>
      <LoadedContent {...form}>
        {entries?.rows.length ? (
          <>
            <View style={styles.rows}>
              <CheckRows
                rows={entries.rows}
                Row={PreUseCheckItem}
                needs={needs}
                onSetDamage={setDamage}
                onShowRemarkDialog={showRemarkDialog}
              />
            </View>
            <Needed {...needs('leader')}>
              <SelectorCard
                label={leader ? 'Group Leader' : 'Pilih Group Leader'}
                value={leader?.nama}
                glyph={
                  <Icon
                    name={leader ? 'account-check' : 'account-group'}
                    size={24}
                    color={leader ? NORMAL : greys.muted}
                  />
                }
                onPress={() => setIsChoosingLeader(true)}
              />
            </Needed>
            {leader && (
              <FooterComponent
                entries={entries}
                onChange={enter}
                needs={needs}
                onSendPreUseCheck={check.sendPreUseCheck}
              />
            )}
          </>
        ) : (
          <EmptyData text="No data" />
        )}
      </LoadedContent>

      <RemarkDialog {...remarkDialog} />
      <PickerDialog
        visible={isChoosingLeader}
        title="Pilih GL"
        canConfirm={leader !== undefined}
        onClose={() => setIsChoosingLeader(false)}
      >
        <ForemanList val={leader} onSet={setLeader} />
      </PickerDialog>
      <LoadingModal isVisible={isSending} />
    </View>
  );
}

/**
 * The line style serves the heading and the legend alike; its wrapping lets the longer legend
 * entry drop to a second line on a narrow screen.
 */
const styles = StyleSheet.create({
  check: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 6 },
  title: { fontSize: 20, fontWeight: '700', color: greys.title },
  card: { gap: 6, padding: 14, borderRadius: 12, backgroundColor: '#fff' },
  caption: { fontSize: 13, color: greys.muted },
  code: { fontSize: 20, fontWeight: '700', color: greys.title },
  legend: { marginRight: 6, fontSize: 14, color: greys.text },
  rows: { gap: 8 },
});
