import { type ComponentRef, useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { FormContainer } from '@/components/kit/FormContainer';
import { SuccessModal } from '@/components/kit/SuccessModal';
import { type FtwFormData, useApp } from '@/context';
import { alert } from '@/platform/alerts';
import { calculateFitnessStatus, isFormComplete, isHealthDue } from './rules';
import {
  DisclaimerSection,
  FitnessStatusBadge,
  GeneralInformationSection,
  HealthMedicineSection,
  LocationSheet,
  MedicineSheet,
  SleepHoursSection,
  UserInfoCard,
} from './sections';
import { useFtwForm } from './useFtwForm';
import { useScrollToEnd } from './useScrollToEnd';
import { useSending } from './useSending';

type Props = { title: string; subtitle: string; onBack: () => void; ftwData: FtwFormData };

/** Asks step by step: each answer brings the next questions. */
export function FitToWorkForm({ ftwData, ...header }: Props) {
  const userName = useApp((app) => app.userData.nama);
  const userPosition = useApp((app) => app.userData.posisi);
  const { form, change, answerQuestion, changeObat } = useFtwForm(ftwData);
  const { isSending, reply, send } = useSending();
  const [openSheet, setOpenSheet] = useState<'lokasi' | 'obat'>();
  const closeSheet = () => setOpenSheet(undefined);

  useEffect(() => {
    const opening = setTimeout(() => setOpenSheet('lokasi'), 100);
    return () => clearTimeout(opening);
  }, []);

  const isComplete = isFormComplete(form);
  const hasHealth = isHealthDue(form);
  const fitnessStatus = calculateFitnessStatus(form.jamTidur, form.dialogOptions, form.sehat, form.obat);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  useScrollToEnd(scroll, hasHealth);
  useScrollToEnd(scroll, fitnessStatus !== undefined && form.obat === 1); // the badge has covered the next question
  useScrollToEnd(scroll, isComplete);

  function handleKirim() {
    if (!isComplete) return alert('Oops!', 'Lengkapi isian.');
    void send(form);
  }

  return (
    <>
      <FormContainer
        {...header}
        submitLabel="SETUJU & KIRIM"
        onSubmit={handleKirim}
        canSubmit={isComplete}
        isBusy={isSending}
        summary={<FitnessStatusBadge fitnessStatus={fitnessStatus} />}
        scrollRef={scroll}
      >
        <UserInfoCard userName={userName} userPosition={userPosition} />
        <GeneralInformationSection
          lokasiId={form.lokasiId}
          lokasiOptions={form.lokasiOptions}
          dialogOptions={form.dialogOptions}
          onLokasiPress={() => setOpenSheet('lokasi')}
          onAnswerChange={answerQuestion}
        />
        {form.lokasiId !== undefined && (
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
            jenisObatId={form.jenisObatId}
            jenisObatOptions={form.jenisObatOptions}
            textObat={form.textObat}
            onTimeoutChange={(timeout) => change({ timeout })}
            onSehatChange={(sehat) => change({ sehat })}
            onObatChange={changeObat}
            onJenisObatPress={() => setOpenSheet('obat')}
            onTextObatChange={(textObat) => change({ textObat })}
          />
        )}
        {isComplete && <DisclaimerSection disclaimerText={String(ftwData.pesan3 ?? '')} />}
      </FormContainer>

      <LocationSheet
        visible={openSheet === 'lokasi'}
        onClose={closeSheet}
        lokasiOptions={form.lokasiOptions}
        onSelect={(_, lokasiId) => {
          change({ lokasiId });
          closeSheet();
        }}
      />
      <MedicineSheet
        visible={openSheet === 'obat'}
        onClose={closeSheet}
        jenisObatOptions={form.jenisObatOptions}
        onSelect={(_, jenisObatId) => {
          change({ jenisObatId });
          closeSheet();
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
