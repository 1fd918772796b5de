import { StyleSheet } from 'react-native';
import { PageContainer, ScrollView } from '@/components/kit';
import { Lockable } from '@/components/Lockable';
import type { PageProps } from '@/context/navigation';
import { fetchPermitForm } from '@/services/ess/permits';
import { colors } from '@/theme/colors';
import { type FrameProps, LeaveSitePage, type LeaveSiteVariant } from './LeaveSitePage';

const Frame = ({ title, goBack, isBusy, foot, children }: FrameProps) => (
  <PageContainer
    title={title}
    subtitle="Request permission to leave the site"
    onBack={goBack}
    pageBackgroundColor={colors.white}
    safeAreaBackgroundColor={colors.white}
    showSafeAreaBorder={false}
  >
    <Lockable isLocked={isBusy} style={styles.body}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </Lockable>
    {foot}
  </PageContainer>
);

const current: LeaveSiteVariant = { Frame, getPermissionData: fetchPermitForm };

export const LeaveSiteScreen = (page: PageProps<'LeaveSite'>) => <LeaveSitePage {...page} variant={current} />;

const styles = StyleSheet.create({ body: { flex: 1 }, content: { flexGrow: 1 } });
