/*
 * Leads through two steps and then a short thanks. The chosen breakdown, its details, the entries
 * and the submission are all held here, so they outlive the change between the steps. A choice
 * passes its originalId to useGetDetailDataUnit, the details open the unit card, and that card
 * leads to the problem step. Once the submission reports success, the thanks replace the page and
 * a timer leaves for the list of reports.
 */
import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { PageContainer, ScrollView, Text, useIsTextLarge, useKeyboardHeight } from '@/components/kit';
import { useStack } from '@/context/navigation';
import type { DataUnitOption } from '@/services/fin/technicalReports';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { CardDataUnit } from './CardDataUnit';
import { InputListBreakdowns } from './InputListBreakdowns';
import { ProgressIndicator } from './ProgressIndicator';
import { MainPartProblem } from './problem/MainPartProblem';
import { SuccessView } from './problem/SuccessView';
import { useSubmitTar } from './problem/useSubmitTar';
import { useGetDetailDataUnit } from './useGetDetailDataUnit';

/**
 * In milliseconds, so the thanks stay for three seconds.
 */
const THANKS = 3000;

const SUBTITLE =
  'Isi data pelaporan dengan lengkap dan sesuai. Pastikan semua informasi yang dimasukkan benar untuk mendukung keakuratan proses pelaporan TAR.';

/** Writes a technical analysis report: first which unit has broken down, then why. */
export function TarCreate() {
  const navigation = useStack();
  const isTyping = useKeyboardHeight() > 0;
  const isTextLarge = useIsTextLarge();
  const [step, setStep] = useState<1 | 2>(1);
  const [unitChoice, setUnitChoice] = useState<DataUnitOption>();
  // What is not named here gathers in entries. The unit card gets all of it, the second step only
  // unitInput.
  const { detailDataUnit, isLoading, hasFailed, load, ...entries } = useGetDetailDataUnit(unitChoice?.originalId);

  const [isSuccess, setIsSuccess] = useState(false);
  /** Here and not in its step: it goes on when the user steps back. */
  const submission = useSubmitTar(() => setIsSuccess(true));
  // The cleanup stops the timer if the page goes away first, or it would still navigate
  // afterwards.
  useEffect(() => {
    if (!isSuccess) return;
    const timer = setTimeout(() => navigation.replace('TechnicalAnalysisReport'), THANKS);
    return () => clearTimeout(timer);
  }, [isSuccess, navigation]);

  const handleSetUnitChoice = useCallback(
    (option: DataUnitOption) => {
      // Choosing the same breakdown again would leave the id as it is, and so give the hook
      // nothing new. After a failure that choice therefore loads again, which makes it the way to
      // retry.
      if (hasFailed && option.originalId === unitChoice?.originalId) void load();
      else setUnitChoice(option);
    },
    [hasFailed, load, unitChoice?.originalId],
  );

  // Must come after all the hooks, as React needs the same ones in each render. It applies at
  // either step, since a submission may end after the user has stepped back.
  if (isSuccess) return <SuccessView />;
  // The second step needs both the choice and its details: the id comes from the one, the unit's
  // number from the other. Without them only the frame of the page is drawn.
  return (
    <PageContainer
      title="Technical Analisis Report"
      subtitle={isTyping || isTextLarge ? undefined : SUBTITLE} // it would take the room of what is typed
      onBack={() => navigation.replace('TechnicalAnalysisReport')}
      bottom={<ProgressIndicator step={step} />}
    >
      <ScrollView
        key={step} // each step begins at its top
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {step === 1 && (
          <>
            {isTextLarge && <Text style={styles.subtitle}>{SUBTITLE}</Text>}
            <InputListBreakdowns unitChoice={unitChoice} handleSetUnitChoice={handleSetUnitChoice} />
            {isLoading && unitChoice && (
              <ActivityIndicator size="large" color={colors.primary} accessibilityLabel="Memuat" />
            )}
            {detailDataUnit && (
              <CardDataUnit
                {...entries}
                detailDataUnit={detailDataUnit}
                handleSetView={setStep}
                onCancel={() => setUnitChoice(undefined)}
              />
            )}
          </>
        )}
        {step === 2 && unitChoice && detailDataUnit && (
          <MainPartProblem
            {...submission}
            unitInput={entries.unitInput}
            idBreakDown={unitChoice.originalId}
            codeNumber={detailDataUnit.cn}
            handleSetView={setStep}
          />
        )}
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingBottom: 32 },
  subtitle: { fontSize: 13, color: greys.label },
});
