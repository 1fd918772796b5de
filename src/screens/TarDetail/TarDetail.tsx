/*
 * Loads one report by the id in the route and spreads it over the sections of a scrolling page.
 * The sections draw themselves without a report too, so the page has no loading state of its own:
 * titles and labels come first, and the values follow when useGetDetailTar returns. A failed load
 * is logged there and leaves the page in that first state.
 */
import { StyleSheet } from 'react-native';
import { PageContainer, ScrollView } from '@/components/kit';
import { type PageProps, useStack } from '@/context/navigation';
import { ApprovalStatus } from './ApprovalStatus';
import { Attachments } from './Attachments';
import { CardDataUnit } from './CardDataUnit';
import { DetailPart } from './DetailPart';
import { MainPartProblem } from './MainPartProblem';
import { useGetDetailTar } from './useGetDetailTar';
import { withUnit } from './values';

/** One technical analysis report: why a unit has broken down, and who has approved it. */
export function TarDetail({ route }: PageProps<'TarDetail'>) {
  const { goBack } = useStack();
  // Without an id in the route the hook asks the service for nothing, and tarDetail stays
  // undefined.
  const { tarDetail } = useGetDetailTar(route.params?.id);
  const issues = tarDetail?.issues;
  return (
    <PageContainer title="TAR Detail" onBack={goBack}>
      <ScrollView contentContainerStyle={styles.content}>
        <CardDataUnit tarDetail={tarDetail} no={route.params?.no ?? ''} />
        <ApprovalStatus tarDetail={tarDetail} />
        <MainPartProblem tarDetail={tarDetail} />
        <DetailPart title="ISSUE" value={issues?.issue} />
        <DetailPart title="FAILURE ANALYSIS" value={issues?.failureAnalysis} />
        <DetailPart title="RECOMENDED PREVENTIVE ACTION" value={issues?.recomendationPreventiveAction} />
        <DetailPart title="CORRECTION MADE" value={issues?.correctionMade} />
        <DetailPart title="TIME CORRECTION MADE" value={withUnit(issues?.timeCorrectionMade, 'Hours')} />
        <DetailPart title="NAMA PENGAWAS" value={issues?.supervisorName} />
        <Attachments tarDetail={tarDetail} />
      </ScrollView>
    </PageContainer>
  );
}

/**
 * Attachments cancels this side padding of 16 with a negative margin, so the two go together.
 */
const styles = StyleSheet.create({ content: { gap: 24, padding: 16, paddingBottom: 32 } });
