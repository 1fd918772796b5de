/*
 * Holds all that is entered on this page: the failed parts, the texts and the photos. Each render
 * joins them with the unit's data from the props into one set of entries, and isComplete decides
 * from it whether the buttons appear. The sections get values and setters and keep no report data
 * themselves. Saving hands the joined entries to handleSubmitTar, whose progress comes back
 * through isSending and isUnderway.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Lockable } from '@/components/kit';
import { keyboard } from '@/platform/keyboard';
import type { PickedFile } from '@/platform/types';
import { StepButtons } from '../StepButtons';
import { AttachmentSection } from './AttachmentSection';
import { MainPartProblemSection } from './MainPartProblemSection';
import { NamaPengawasSection } from './NamaPengawasSection';
import { SavingPanel } from './SavingPanel';
import { isComplete, noDetailInfo, type TarDetailInfo, type TarEntries, type TarMainPart } from './tarReport';
import {
  CorrectionMadeSection,
  FailureAnalysisSection,
  IssueSection,
  RecomendedPreventiveActionSectionSection,
  TimeCorrectionMadeSection,
} from './textSections';
import type { useSubmitTar } from './useSubmitTar';

type Props = ReturnType<typeof useSubmitTar> &
  Pick<TarEntries, 'unitInput' | 'idBreakDown' | 'codeNumber'> & { handleSetView: (step: 1) => void };

/** What has failed, why, and who has seen it. */
export function MainPartProblem({ handleSetView, isSending, isUnderway, handleSubmitTar, ...unit }: Props) {
  const [mainParts, setMainParts] = useState<TarMainPart[]>([]);
  // Starts from the blank texts. The object is replaced on a change, never written into, since
  // noDetailInfo is shared by the whole module.
  const [detailInfo, setDetailInfo] = useState(noDetailInfo);
  const [selectedImages, setSelectedImages] = useState<PickedFile[]>([]);
  const entries = { ...unit, mainParts, detailInfo, selectedImages };
  const canSend = isComplete(entries);

  // Stays the same function for the life of the page, so that the memoised sections redraw only
  // when their own value changes. It builds on the latest texts, so two calls in a row, as for a
  // supervisor's name and number, both take effect.
  const handleSetDetailInfo = useCallback(
    (key: keyof TarDetailInfo, text: string) => setDetailInfo((info) => ({ ...info, [key]: text })),
    [],
  );
  // The props of one text section, ready to be spread. The handler is the shared one, so only the
  // value differs between sections.
  const textOf = (key: keyof TarDetailInfo) => ({ handleSetDetailInfo, value: detailInfo[key] });

  function save() {
    keyboard.dismiss(); // what is on its way is not typed on
    void handleSubmitTar(entries);
  }

  // The user has stepped back and forth since: a success ends this page, and nobody is to type in vain.
  if (isSending && !canSend) return <SavingPanel />;
  // The sections lock on isSending, while the panel and the disabled button follow isUnderway. The
  // buttons stand outside the lock, so stepping back is not tied to it.
  return (
    <>
      <Lockable isLocked={isSending} style={styles.sections}>
        <MainPartProblemSection
          mainParts={mainParts}
          handleSetMainParts={(part) => setMainParts((parts) => [...parts, part])}
          handleDeleteMainParts={(partNumber) =>
            setMainParts((parts) => parts.filter((part) => part.partNumber !== partNumber))
          }
        />
        <IssueSection {...textOf('issue')} />
        <FailureAnalysisSection {...textOf('failureAnalysis')} />
        <RecomendedPreventiveActionSectionSection {...textOf('recomendationPreventiveAction')} />
        <AttachmentSection selectedImages={selectedImages} setSelectedImages={setSelectedImages} />
        <CorrectionMadeSection {...textOf('correctionMade')} />
        <TimeCorrectionMadeSection {...textOf('timeCorrectionMade')} />
        <NamaPengawasSection {...textOf('supervisorName')} />
      </Lockable>
      {canSend && (
        <View>
          {isUnderway && <SavingPanel style={styles.saving} />}
          <StepButtons title="Simpan" onPress={save} disabled={isUnderway} onCancel={() => handleSetView(1)} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 16 },
  /** Over the last section, so that the buttons stay where they are. */
  saving: { position: 'absolute', bottom: '100%', left: 0, right: 0, marginBottom: 12, pointerEvents: 'none' },
});
