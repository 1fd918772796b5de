import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { aboveSubmit, EmptyData, Icon, LoadedContent, Text, useSnackbar } from '@/components/kit';
import { LoadingModal } from '@/components/LoadingModal';
import { ForemanList } from '@/components/older/recordPicker/ForemanList';
import { PickerDialog } from '@/components/older/recordPicker/PickerDialog';
import { alert } from '@/platform/alerts';
import type { GroupLeader } from '@/services/operation/preUseCheck';
import { greys } from '@/theme/greys';
import { DAMAGED, NORMAL } from '../preUseCheck/CheckMarks';
import { CheckRows } from '../preUseCheck/CheckRows';
import { RemarkDialog } from '../preUseCheck/RemarkDialog';
import { useBackBlocked } from '../preUseCheck/useBackBlocked';
import { usePreUseCheck } from '../preUseCheck/usePreUseCheck';
import { FooterComponent } from './FooterComponent';
import { PreUseCheckItem } from './PreUseCheckItem';
import { SelectorCard } from './SelectorCard';

type Props = {
  /** Records the start of the operation, and says whether that has worked. The check goes out after it. */
  kirim: () => Promise<boolean>;
  /** The operation has started, and the check has not gone out. */
  onFailure: () => void;
};

const INCOMPLETE = 'Lengkapi isian!';

/** The check of the unit that is about to start, at the foot of the form that starts it. */
export function PreUseCheckScreen({ kirim, onFailure }: Props) {
  const { snackbar, show } = useSnackbar({ style: aboveSubmit });
  function onIncomplete() {
    alert(INCOMPLETE);
    show(INCOMPLETE);
  }
  const check = usePreUseCheck({ kirim, onIncomplete, onFailure });
  const { cn, form, rows, setDamage, showRemarkDialog, remarkDialog, isSending, sendPreUseCheck } = check;
  const [leader, setLeader] = useState<GroupLeader | ''>('');
  const [isChoosingLeader, setIsChoosingLeader] = useState(false);
  useBackBlocked();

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
        {rows.length === 0 ? (
          <EmptyData text="No data" />
        ) : (
          <>
            <View style={styles.rows}>
              <CheckRows
                rows={rows}
                Row={PreUseCheckItem}
                onSetDamage={setDamage}
                onShowRemarkDialog={showRemarkDialog}
              />
            </View>
            <SelectorCard
              label={leader ? 'Group Leader' : 'Pilih Group Leader'}
              value={leader ? leader.nama : undefined}
              glyph={
                <Icon
                  name={leader ? 'account-check' : 'account-group'}
                  size={24}
                  color={leader ? NORMAL : greys.muted}
                />
              }
              onPress={() => setIsChoosingLeader(true)}
            />
            {leader && (
              <FooterComponent
                onSendPreUseCheck={(remark, opr_status, hazard) =>
                  void sendPreUseCheck({ remark, opr_status, hazard, gl: leader.nrp })
                }
              />
            )}
          </>
        )}
      </LoadedContent>

      <RemarkDialog {...remarkDialog} />
      <PickerDialog
        visible={isChoosingLeader}
        title="Pilih GL"
        canConfirm={leader !== ''}
        onClose={() => setIsChoosingLeader(false)}
      >
        <ForemanList val={leader} onSet={setLeader} />
      </PickerDialog>
      <LoadingModal isVisible={isSending} />
      {snackbar}
    </View>
  );
}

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
