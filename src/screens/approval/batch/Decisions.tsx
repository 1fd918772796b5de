/*
 * Collects an answer for every waiting row and sends them all in one request. `useChoices` holds
 * one choice per row, matched by position; "Kirim" opens the question, and its "Ok" runs
 * `sendAll`, which builds the decisions and hands the request to `send`. A success sets `message`,
 * which brings up the sheet or dialog that leads to `onLeave`; kinds with 'alert' skip that state
 * and leave directly.
 */
import { type ReactElement, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, ConfirmDialog, List, Lockable, SuccessModal, useSending, useSnackbar } from '@/components/kit';
import { useApp } from '@/context';
import { alert } from '@/platform/alerts';
import { sendDecisions } from '@/services/approval/batch';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { failureText } from '@/utils/failure';
import type { Reply } from '@/utils/reply';
import { EarlierDecisions } from '../EarlierDecisions';
import { SentSheet } from '../SentSheet';
import { type BatchKind, toDecisions } from './batch';
import { ReasonDialog } from './ReasonDialog';
import { useChoices } from './useChoices';
import { Titles, WaitingRow } from './WaitingRow';

type Props = {
  kind: BatchKind;
  /**
   * Must keep its length and order while this is mounted: the choices are made from the first list
   * and are found by position afterwards.
   */
  rows: Reply[];
  onLeave: () => void;
  /**
   * Draws the cells for which the kind has no `text`. Pass a lasting function, or every memorised
   * row draws again.
   */
  drawCell?: (row: Reply) => ReactNode;
  /** Scrolls with the rows. */
  header?: ReactElement;
  /** Stands in the place of the rows, unless their decisions are on their way: those are still to be answered. */
  instead?: ReactNode;
};

/**
 * Without a duration it still waits for one timer turn.
 */
const wait = (duration = 0) => new Promise((resolve) => setTimeout(resolve, duration));

/** The rows with what is said to each, for as long as they stand. */
export function Decisions({ kind, rows, onLeave, drawCell, header, instead }: Props) {
  const { questionCloses, success, question = 'Anda akan menyimpan persetujuan ini ?' } = kind;
  const approver = useApp(({ userData }) => userData.nrp);
  const [isAsking, setIsAsking] = useState(false);
  // Undefined until a success is reported; even an empty text then counts as sent.
  const [message, setMessage] = useState<string>();
  const { isSending, isLocked, isUnderway, send } = useSending({ subject: kind.send });
  // One snackbar with three places: in the reason dialog, in the question, or on the page when
  // neither is open.
  const { snackbar, show } = useSnackbar({ style: { marginBottom: 70 } });
  const { choices, answer, reasonDialog } = useChoices(kind, rows, show);

  function sendAll() {
    // Comes before the check below, so a complaint about missing answers shows on the page; for
    // other kinds the question is still open and shows it.
    if (questionCloses === 'at once') setIsAsking(false);
    const decisions = toDecisions(kind, rows, choices, approver);
    // Happens when a second "Ya" has taken an approval back and left the row without a code.
    if (!decisions) return show('Lengkapi isian!');

    // Takes the decisions as a parameter, since TypeScript doesn't carry the check above into a
    // function declaration.
    async function request(decisions: Reply[]) {
      const message = await sendDecisions(kind.send, decisions);
      // A permit waits 1000 ms here, a leave or a revision 0. A failed request throws before this
      // and is reported without the delay.
      if (success !== 'alert') await wait(success?.delay);
      return message;
    }
    function closeQuestion() {
      // With 'never' the question also outlasts a failure.
      if (questionCloses !== 'never') setIsAsking(false);
    }
    void send(() => request(decisions), {
      success: (message) => [success === 'alert' ? `message ${message}` : message],
      failure: (cause) => [`error${failureText(cause)}`],
      onSuccess([message]) {
        closeQuestion();
        // Leaving is left to the sheet or dialog that `message` opens.
        if (success !== 'alert') return setMessage(message);
        alert(message);
        onLeave();
      },
      onFailure([text]) {
        closeQuestion();
        alert(text);
      },
      onRead: onLeave,
    });
  }

  // Stands after all hooks, which must run in the same order on each render. The choices live on
  // while `instead` is shown.
  if (instead && !isLocked) return instead;
  const isSent = message !== undefined;
  // Goes above the list, or, with a `header`, under it inside the list, so that both scroll
  // together.
  const titles = <Titles cells={kind.cells} />;
  return (
    <View style={styles.page}>
      {!header && titles}
      <Lockable isLocked={isLocked} style={styles.rows}>
        <List
          role="list"
          data={rows}
          keyExtractor={(_, position) => String(position)}
          renderItem={({ item, index }) => (
            <WaitingRow
              kind={kind}
              row={item}
              position={index}
              choice={choices[index] as (typeof choices)[number]}
              onAnswer={answer}
              drawCell={drawCell}
            />
          )}
          extraData={choices}
          initialNumToRender={4}
          maxToRenderPerBatch={4}
          ListHeaderComponent={
            header && ( // an item, as all that a list holds
              <View role="listitem">
                {header}
                {titles}
              </View>
            )
          }
          contentContainerStyle={styles.content}
        />
      </Lockable>
      <View style={styles.foot}>
        {isUnderway && !isSending && <EarlierDecisions />}
        <Button
          label="Kirim"
          backgroundColor={tailwindColors.red600}
          onPress={() => setIsAsking(true)}
          disabled={isLocked || isUnderway}
          loading={isUnderway}
        />
      </View>
      <ReasonDialog {...reasonDialog} notice={snackbar} />
      {(!isSent || questionCloses === 'never') && ( // one leaves before the next comes
        <ConfirmDialog
          visible={isAsking}
          question={question}
          okLabel={kind.okLabel}
          isBusy={isSending}
          onOk={sendAll}
          onClose={() => setIsAsking(false)}
          notice={snackbar}
        />
      )}
      {!reasonDialog.visible && !isAsking && snackbar}
      {success && success !== 'alert' ? (
        isSent && <SentSheet message={message} duration={success.duration} onLeave={onLeave} />
      ) : (
        <SuccessModal visible={isSent} message={message ?? ''} onClose={onLeave} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: greys.page },
  rows: { flex: 1 },
  content: { paddingVertical: 6 },
  foot: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: greys.line,
    backgroundColor: '#fff',
  },
});
