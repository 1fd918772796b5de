/*
 * Gives the shared `StopOperationPage` a frame with a back arrow and its own way of reading the
 * operator from the store. The variant is built once at module level: a `Frame` created during
 * rendering would be a new component each time, and React would remount the form and lose its
 * entries.
 */
import { BackArrowPage } from '@/components/kit';
import { type PageProps, useStack } from '@/context/navigation';
import { type FrameProps, StopOperationPage, type StopVariant } from '@/screens/opr/stopopr/StopOperationPage';

function Frame({ title, foot, children }: FrameProps) {
  const { navigate } = useStack();
  return (
    <BackArrowPage title={title} onKeyPress={(home) => navigate(home)} foot={foot}>
      {children}
    </BackArrowPage>
  );
}

const older: StopVariant = {
  Frame,
  // The licence is passed twice, as the formatted text and as the stored value.
  operatorOf: ({ userData: { nama, valid_simper, exp_mcu }, formattedValidSimper }) => ({
    nama,
    simper: formattedValidSimper,
    simperExpiry: valid_simper,
    mcuExpiry: exp_mcu,
  }),
  siteApiOf: () => '',
};

/** The stop as it looked before, told to wherever the client points. No route opens it. */
export const OlderStopOperationScreen = (page: PageProps<'StopOpr'>) => <StopOperationPage {...page} variant={older} />;
