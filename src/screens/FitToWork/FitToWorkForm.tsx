/*
 * Runs the fitness questionnaire, from choosing a location to sending the statement. `useFtwForm`
 * holds the answers, the functions from `rules` derive from them which section is due, and
 * `useCheckIn` sends the result and holds the reply. An answer goes through `change` or its
 * relatives, the form renders again, and the next section appears once its condition is met. The
 * reply opens the closing message, which leads back out of the page.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { FormContainer, SuccessModal, useScrollToEnd } from '@/components/kit';
import { useApp } from '@/context';
import { alert } from '@/platform/alerts';
import type { FtwFormData } from '@/services/attendance/fitToWork';
import { calculateFitnessStatus, isFormComplete, isHealthDue } from './rules';
import {
  DisclaimerSection,
  FitnessStatusBadge,
  GeneralInformationSection,
  HealthMedicineSection,
  LocationSheet,
  SleepHoursSection,
  UserInfoCard,
} from './sections';
import { useCheckIn } from './useCheckIn';
import { useFtwForm } from './useFtwForm';

/**
 * All but `ftwData` is passed on to the container as its header; `onBack` also serves as the way
 * out after the reply.
 */
type Props = { title: string; subtitle: string; onBack: () => void; ftwData: FtwFormData };

/** Asks step by step: each answer brings the next questions. */
export function FitToWorkForm({ ftwData, ...header }: Props) {
  const userName = useApp((app) => app.userData.nama);
  const userPosition = useApp((app) => app.userData.posisi);
  const { form, change, answerQuestion, changeObat } = useFtwForm(ftwData);
  const { isLocked, isUnderway, reply, sendStatement } = useCheckIn();
  const [isChoosingLokasi, setIsChoosingLokasi] = useState(false);

  // Opens the choice of location shortly after the page appears. The cleanup stops the timer if
  // the page is left within those 100 ms.
  useEffect(() => {
    const opening = setTimeout(() => setIsChoosingLokasi(true), 100);
    return () => clearTimeout(opening);
  }, []);

  // Completeness, the health section and the status are worked out on each render and not kept in
  // state, so they cannot lag behind the answers.
  const isComplete = isFormComplete(form);
  const hasHealth = isHealthDue(form);
  // Undefined while sleep, health or medicine is unanswered, for example with 4 hours of sleep and
  // no answer on medicine.
  const fitnessStatus = calculateFitnessStatus(form.jamTidur, form.dialogOptions, form.sehat, form.obat);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  useScrollToEnd(scroll, hasHealth);
  useScrollToEnd(scroll, fitnessStatus !== undefined && form.obat === 1); // the badge has covered the next question
  useScrollToEnd(scroll, isComplete);

  function handleKirim() {
    // Checked here as well as through `canSubmit`, so an incomplete form never reaches
    // `sendStatement`, whatever the button allows.
    if (!isComplete) return alert('Oops!', 'Lengkapi isian.');
    // Not awaited: the outcome arrives as `reply`, which opens the message below. Closing that
    // message leaves the page, also after a refusal.
    void sendStatement(form);
  }

  return (
    <>
      <FormContainer
        {...header}
        submitLabel="SETUJU & KIRIM"
        onSubmit={handleKirim}
        canSubmit={isComplete}
        isBusy={isUnderway}
        isLocked={isLocked}
        keepsFieldsOpen={!isLocked} // the check-in of an earlier visit to the page locks the button alone
        summary={<FitnessStatusBadge fitnessStatus={fitnessStatus} />}
        scrollRef={scroll}
      >
        <UserInfoCard userName={userName} userPosition={userPosition} />
        <GeneralInformationSection
          lokasi={form.lokasi}
          dialogOptions={form.dialogOptions}
          onLokasiPress={() => setIsChoosingLokasi(true)}
          onAnswerChange={answerQuestion}
        />
        {form.lokasi && (
          <SleepHoursSection
            jamTidurMin2={form.jamTidurMin2}
            jamTidurMin1={form.jamTidurMin1}
            jamTidur={form.jamTidur}
            onJamTidurMin2Change={(jamTidurMin2) => change({ jamTidurMin2 })}
            onJamTidurMin1Change={(jamTidurMin1) => change({ jamTidurMin1 })}
            onJamTidurChange={(jamTidur) => change({ jamTidur })}
          />
        )}
        {hasHealth && (
          <HealthMedicineSection
            timeout={form.timeout}
            sehat={form.sehat}
            obat={form.obat}
            jenisObat={form.jenisObat}
            jenisObatOptions={form.jenisObatOptions}
            textObat={form.textObat}
            onTimeoutChange={(timeout) => change({ timeout })}
            onSehatChange={(sehat) => change({ sehat })}
            onObatChange={changeObat}
            onJenisObatChange={(jenisObat) => change({ jenisObat })}
            onTextObatChange={(textObat) => change({ textObat })}
          />
        )}
        {isComplete && <DisclaimerSection disclaimerText={String(ftwData.pesan3 ?? '')} />}
      </FormContainer>

      <LocationSheet
        visible={isChoosingLokasi}
        onClose={() => setIsChoosingLokasi(false)}
        lokasiOptions={form.lokasiOptions}
        onSelect={(lokasi) => {
          // A chosen location brings up the sleep questions. Closing the sheet without a choice
          // leaves the answer as it was, and the location field opens it again.
          change({ lokasi });
          setIsChoosingLokasi(false);
        }}
      />
      <SuccessModal
        visible={reply !== undefined}
        isWarning={reply?.isAccepted === false}
        message={reply?.message ?? ''}
        onClose={header.onBack}
      />
    </>
  );
}
