/*
 * Runs the application for a car: it owns the step number and the one record of entries, and hands
 * each step that record together with a function to change it. What missingIn returns decides both
 * whether the main button is dimmed and what the alert says when it is pressed anyway. Since the
 * entries live here and not in the steps, they survive going back and forth, and are gone once the
 * wizard closes.
 */
import { useState } from 'react';
import { useBackOrHome } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { shield } from '@/platform/shield';
import { BarButton, ButtonBar } from '../ButtonBar';
import { COPBody, COPPage } from '../COPPage';
import { MOCK_CARS } from '../sampleData';
import { emptyApplication, LAST_STEP, missingIn } from './application';
import { BudgetStep } from './BudgetStep';
import { CarStep } from './CarStep';
import { ConfirmationStep } from './ConfirmationStep';
import { DocumentStep } from './DocumentStep';
import { StepProgress } from './StepProgress';

/** Asks for a car of the programme, in four steps. */
export function COPApplyWizard() {
  const leave = useBackOrHome();
  const [step, setStep] = useState(1);
  const [application, setApplication] = useState(emptyApplication);
  // Only the id is state; the car is looked up on each render. It is undefined until one is
  // chosen, so steps 2 and 4 are drawn only when it is found.
  const car = MOCK_CARS.find(({ id }) => id === application.carId);
  // Undefined when nothing is missing. Step 2 has no rule, as its colour and year are filled from
  // the start.
  const missing = missingIn(step, application);
  const canProceed = !missing;

  /** Its buttons lie where those of the last step were. */
  function openStep(next: number) {
    shield();
    setStep(next);
  }
  // The dimmed button still takes presses, so the check belongs here as well as in the button's
  // look.
  function onNext() {
    if (!canProceed) return alert('Perhatian', missing);
    if (step < LAST_STEP) return openStep(step + 1);
    alert('Pengajuan Terkirim', 'Pengajuan COP kamu sedang diproses. Pantau status di Beranda COP.', [
      { text: 'OK', onPress: leave },
    ]);
  }
  // Shared by the arrow of the page and the Kembali button: from step 3 it opens step 2, from step
  // 1 it leaves the wizard.
  const onBack = () => (step > 1 ? openStep(step - 1) : leave());

  const entries = {
    application,
    // Merges into the latest state, not into the one this render saw, so two changes in quick
    // succession are both kept. Fields that are not named stay as they are.
    change: (changed: Partial<typeof application>) => setApplication((current) => ({ ...current, ...changed })),
  };
  return (
    <COPPage
      title="Ajukan COP"
      subtitle={`Langkah ${step} dari ${LAST_STEP}`}
      onBack={onBack}
      bottom={
        <ButtonBar>
          {step > 1 && <BarButton label="Kembali" isSecondary onPress={onBack} />}
          {step < LAST_STEP ? (
            <BarButton label="Lanjut" icon="chevron-right" isDimmed={!canProceed} onPress={onNext} />
          ) : (
            <BarButton label="Ajukan Sekarang" isDimmed={!canProceed} onPress={onNext} />
          )}
        </ButtonBar>
      }
    >
      <StepProgress step={step} />
      {/* Each step begins at its top. */}
      <COPBody key={step}>
        {step === 1 && <CarStep {...entries} />}
        {step === 2 && car && <BudgetStep {...entries} car={car} />}
        {step === 3 && <DocumentStep {...entries} />}
        {step === LAST_STEP && car && <ConfirmationStep {...entries} car={car} />}
      </COPBody>
    </COPPage>
  );
}
