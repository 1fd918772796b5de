/*
 * Gives `LeaveSitePage` its frame, a `PageContainer` around a `FormBody`, and `fetchPermitForm` as
 * the source of its form.
 */
import { StyleSheet } from 'react-native';
import { FormBody, PageContainer } from '@/components/kit';
import type { PageProps } from '@/context/navigation';
import { fetchPermitForm } from '@/services/ess/permits';
import { colors } from '@/theme/colors';
import { type FrameProps, LeaveSitePage, type LeaveSiteVariant } from './LeaveSitePage';

const Frame = ({ title, goBack, ...body }: FrameProps) => (
  <PageContainer
    title={title}
    subtitle="Request permission to leave the site"
    onBack={goBack}
    pageBackgroundColor={colors.white}
    safeAreaBackgroundColor={colors.white}
    showSafeAreaBorder={false}
  >
    <FormBody {...body} contentContainerStyle={styles.content} />
  </PageContainer>
);

/**
 * Built once, outside the component: a `Frame` made anew at each render would be another component
 * type to React, which would then mount the whole form again.
 */
const current: LeaveSiteVariant = { Frame, getPermissionData: fetchPermitForm };

export const LeaveSiteScreen = (page: PageProps<'LeaveSite'>) => <LeaveSitePage {...page} variant={current} />;

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
