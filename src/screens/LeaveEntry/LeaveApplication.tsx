/*
 * Holds the entries of a leave application and takes them from input to request. The field groups
 * share one entries object and change it through enter; the total, the mistake and the summary are
 * derived from it on each render. On submit, a mistake ends the attempt with an alert, otherwise
 * the request is built and sent.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { FormContainer, LoadingModal, SectionHeader, useMistake, useSending } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { type LeaveForm, submitLeaveApplication } from '@/services/ess/leave';
import { _getTanggal } from '@/utils/date';
import { failureJson } from '@/utils/failure';
import { LeaveBalanceCard } from './LeaveBalanceCard';
import { DayFields, OtherFields } from './LeaveFields';
import { LeaveSummarySheet } from './LeaveSummarySheet';
import { buildLeaveRequest, canSend, findMistake, type LeaveEntries, noDays } from './leaveApplication';
import { calculateJumlahHariCuti, calculateTanggalAkhirCuti } from './leaveDays';
import { PersonalDetails } from './PersonalDetails';

type Props = {
  title: string;
  subtitle: string;
  form: LeaveForm;
  /** The list from which the form was opened loads anew. */
  onGoBack?: () => void;
  onClose: () => void;
};

/**
 * title and subtitle are gathered in header and passed on to FormContainer.
 */
export function LeaveApplication({ form, onGoBack, onClose, ...header }: Props) {
  const navigation = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  // This runs on the first render only. email and no_hp are copied from form at that point, so a
  // later form doesn't overwrite what was typed.
  const [entries, setEntries] = useState<LeaveEntries>(() => ({
    jumlahHari: noDays,
    awalCuti: '',
    isMembawa: false,
    tglAwal: _getTanggal(new Date()),
    email: form.email,
    no_hp: form.no_hp,
    catatan: '',
  }));
  // The merge is shallow, so jumlahHari has to be passed whole. A change that held only its
  // tahunan count would drop the other two.
  const enter = (change: Partial<LeaveEntries>) => setEntries((entries) => ({ ...entries, ...change }));
  const total = calculateJumlahHariCuti(entries.jumlahHari);

  const mistake = findMistake(entries, form);
  // Links the mistake to its field: scroll goes to the container, markOf to the fields, and show
  // runs on the alert's OK.
  const { scroll, show, markOf } = useMistake(mistake?.entry);

  const { isSending, isLocked, send } = useSending();
  function handleKirim() {
    // canSubmit comes from canSend and not from mistake, so the handler has to check for itself.
    if (mistake) return alert('Oops!', mistake.text, [{ text: 'OK', onPress: show }]);
    void send(() => submitLeaveApplication(buildLeaveRequest(nrp, form, entries)), {
      success: () => ['Success', 'Pengajuan cuti berhasil dikirim'],
      failure: (cause) => ['Oops!', failureJson(cause)],
      onRead: onGoBack,
      onOk: navigation.goBack,
    });
  }

  // The summary waits for awalCuti, because the end date is calculated from that day and the
  // total.
  return (
    <>
      <FormContainer
        {...header}
        onBack={onClose}
        submitLabel="KIRIM"
        onSubmit={handleKirim}
        canSubmit={canSend(entries)}
        isBusy={isSending}
        isLocked={isLocked}
        scrollRef={scroll}
        summary={
          entries.awalCuti && (
            <LeaveSummarySheet
              startDate={entries.awalCuti}
              endDate={calculateTanggalAkhirCuti(entries.awalCuti, total)}
              totalDays={total}
            />
          )
        }
      >
        <View>
          <SectionHeader title="SISA CUTI" />
          <LeaveBalanceCard balance={form.saldo} />
        </View>
        <PersonalDetails form={form} />
        <DayFields form={form} entries={entries} onEnter={enter} markOf={markOf} />
        <OtherFields entries={entries} onEnter={enter} markOf={markOf} />
      </FormContainer>
      <LoadingModal isVisible={isSending} />
    </>
  );
}
