/*
 * Draws the check of one unit: its code number, a legend of the two marks, a row for each thing to
 * answer, and the footer from which the check is sent. The state and the actions come from
 * usePreUseCheck, and this screen hands them on to the rows, the footer and the remark dialog. In
 * return the hook is given what belongs to the screen: the sending state, the scroll ref and a way
 * to show a message.
 */
import { type ComponentRef, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import {
  EmptyData,
  Icon,
  LoadedContent,
  LoadingModal,
  ScrollingPage,
  Text,
  useSending,
  useSnackbar,
} from '@/components/kit';
import { useBackBlocked } from '@/context/useBackBlocked';
import { greys } from '@/theme/greys';
import { DAMAGED, NORMAL } from '../opr/preUseCheck/CheckMarks';
import { CheckRows } from '../opr/preUseCheck/CheckRows';
import { RemarkDialog } from '../opr/preUseCheck/RemarkDialog';
import { usePreUseCheck } from '../opr/preUseCheck/usePreUseCheck';
import { CheckLine } from './CheckLine';
import { FooterComponent } from './FooterComponent';

/** The check of a unit that has already been started. Once there is something to answer, only a sent check leads out. */
export function PreUseCheckScreen() {
  const { snackbar, show } = useSnackbar();
  // Goes both to the hook and to ScrollingPage, so that the hook holds a handle on the very page
  // that is drawn here.
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const check = usePreUseCheck({ sending: useSending(), scroll, onIncomplete: () => show('Lengkapi isian!') });
  const { cn, form, entries, enter, needs, setDamage, showRemarkDialog, remarkDialog, isSending } = check;
  // False while entries is undefined and also for an empty list, true from one row on. The same
  // flag picks the content and blocks the way back, so a user who sees only "No data" can still
  // leave. TypeScript carries the check through this constant, which is why entries.rows is read
  // below without another test.
  const hasRows = entries !== undefined && entries.rows.length > 0;
  // Called on each drawing with the flag as its argument, since a hook must not stand inside a
  // condition.
  useBackBlocked(hasRows);

  return (
    <>
      <ScrollingPage scrollRef={scroll} contentContainerStyle={styles.content}>
        <View style={styles.line}>
          <Icon name="check-bold" size={26} color="#F79F1F" />
          <Text role="heading" style={styles.title}>
            Pre Use Check
          </Text>
        </View>
        <View style={[styles.line, styles.unit]}>
          <Text style={styles.text}>Code Number</Text>
          <Text style={styles.code}>{cn}</Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.text}>Opsi :</Text>
          <Icon name="checkbox-marked-circle" size={20} color={NORMAL} />
          <Text style={styles.text}>Normal</Text>
          <Icon name="close-circle" size={20} color={DAMAGED} />
          <Text style={styles.text}>Terjadi Kerusakan</Text>
        </View>
        <Text style={styles.hint}>
          Jika komponen tidak terpasang pada unit silakan pilih opsi{' '}
          <Icon name="close-circle" size={14} color={DAMAGED} /> dan berikan keterangan "NA" .
        </Text>
        <LoadedContent {...form}>
          {hasRows ? (
            <>
              <View>
                <CheckRows
                  rows={entries.rows}
                  Row={CheckLine}
                  needs={needs}
                  onSetDamage={setDamage}
                  onShowRemarkDialog={showRemarkDialog}
                />
              </View>
              <FooterComponent
                glListData={form.data?.gl ?? []}
                entries={entries}
                onChange={enter}
                needs={needs}
                onSendPreUseCheck={check.sendPreUseCheck}
              />
            </>
          ) : (
            <EmptyData text="No data" />
          )}
        </LoadedContent>
      </ScrollingPage>
      <RemarkDialog {...remarkDialog} />
      <LoadingModal isVisible={isSending} />
      {snackbar}
    </>
  );
}

/**
 * The growing content lets a short page, such as one with "No data", still fill the height of the
 * scroll view.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 14, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  title: { fontSize: 22, fontWeight: '700', color: greys.title },
  unit: { justifyContent: 'space-between', padding: 14, borderWidth: 1, borderColor: greys.line, borderRadius: 12 },
  text: { fontSize: 14, color: greys.text },
  code: { fontSize: 18, fontWeight: '700', color: greys.title },
  hint: { fontSize: 13, color: greys.muted },
});
