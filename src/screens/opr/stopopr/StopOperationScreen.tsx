/*
 * Supplies StopOperationPage with the current variant: its frame, where the operator comes from
 * and which site API is told.
 */
import { PageContainer, ScrollView } from '@/components/kit';
import type { PageProps } from '@/context/navigation';
import { siteApiOf } from '@/context/useSites';
import { colors } from '@/theme/colors';
import { textOf } from '@/utils/reply';
import { type FrameProps, StopOperationPage, type StopVariant } from './StopOperationPage';

/**
 * The foot lies outside the scroll view, so the send bar stays in sight while the fields scroll.
 */
const Frame = ({ title, goBack, foot, children }: FrameProps) => (
  <PageContainer title={title} onBack={goBack} showSafeAreaBorder={false} safeAreaBackgroundColor={colors.white}>
    <ScrollView keyboardShouldPersistTaps="handled">{children}</ScrollView>
    {foot}
  </PageContainer>
);

const current: StopVariant = {
  Frame,
  // The licence date goes out twice: as text to print, and raw for the countdown.
  operatorOf({ userInfo }) {
    const { nama, exp_simper, exp_mcu } = userInfo || {};
    return { nama, simper: textOf(exp_simper), simperExpiry: exp_simper, mcuExpiry: exp_mcu };
  },
  siteApiOf,
};

export const StopOperationScreen = (page: PageProps<'StopOpr'>) => <StopOperationPage {...page} variant={current} />;
