import { BackArrowPage } from '@/components/kit';
import type { PageProps } from '@/context/navigation';
import { type FrameProps, LeaveSitePage, type LeaveSiteVariant } from '@/screens/ess/leavesite/LeaveSitePage';
import { fetchOlderPermitForm } from '@/services/ess/permits';

const Frame = ({ goBack, ...page }: FrameProps) => <BackArrowPage {...page} onKeyPress={goBack} />;

const older: LeaveSiteVariant = { Frame, getPermissionData: fetchOlderPermitForm };

/** The form as it looked before, open whatever has been asked for already. No route opens it. */
export const OlderLeaveSiteScreen = (page: PageProps<'LeaveSite'>) => <LeaveSitePage {...page} variant={older} />;
