import { type PropsWithChildren, useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppVersion } from '@/components/AppVersion';
import { InTurn } from '@/components/InTurn';
import { Spacer } from '@/components/kit/Spacer';
import { MurvexInfoBanner } from '@/components/MurvexInfoBanner';
import { NeedApprove } from '@/components/NeedApprove';
import { useHasLasted } from '@/components/useHasLasted';
import { isMurvexAvailable } from '@/config/featureFlags';
import { appStore, useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { useIsUnderway } from '@/context/underway';
import { useOnFocus } from '@/context/useOnFocus';
import { findToken } from '@/services/auth/session';
import { greys } from '@/theme/greys';
import { endStart } from '@/utils/start';
import { Achievement } from './Achievement';
import { AttendanceProvider, useAttendance } from './AttendanceProvider';
import { BannerSlider } from './BannerSlider';
import { CheckInCard } from './CheckInCard';
import { CheckInHistory } from './CheckInHistory';
import { CHECK_OUT, showConfirmCheckOutDialog } from './checkOut';
import { HomeScroll } from './HomeScroll';
import { HourlyProd } from './HourlyProd';
import { LastAttendanceSection } from './LastAttendanceSection';
import { ModalLastParking } from './ModalLastParking';
import { QuickAccessServices } from './QuickAccessServices';
import { useDailyLoad } from './useDailyLoad';
import { useLocalTime } from './useLocalTime';
import { useReportCheck } from './useReportCheck';

/** The first tab: how the day stands, what waits, and the way to everything else. */
export function Home() {
  const navigation = useStack();
  const version = useApp((app) => app.app_version);
  const systemVersion = useApp((app) => app.app_system_version);
  const hasWallet = useApp(isMurvexAvailable);
  const isLoaderOperator = useApp(({ userData }) => String(userData.posisi).startsWith('OPERATOR PC'));
  const { load, hasFailed } = useDailyLoad();
  useReportCheck();
  useLocalTime();
  useOnFocus(
    useCallback(() => {
      void findToken().then((token) => token || navigation.replace('Login'));
    }, [navigation]),
  );

  return (
    <View role="main" style={styles.page}>
      <HomeScroll>
        <AttendanceProvider load={load} hasFailed={hasFailed}>
          <View style={styles.top}>
            <BannerSlider key={load} />
            <CheckIn />
          </View>
          <Blocks>
            {hasWallet && <MurvexInfoBanner />}
            <QuickAccessServices key={`pins ${load}`} />
            <LastAttendanceSection key={`days ${load}`} />
            {isLoaderOperator && <HourlyProd key={`hours ${load}`} />}
            <Achievement />
            <NeedApprove key={`approvals ${load}`} />
            <CheckInHistory />
            <AppVersion version={version} systemVersion={systemVersion} />
            <Spacer height={120} />
            <ModalLastParking />
            <StartEnd />
          </Blocks>
        </AttendanceProvider>
      </HomeScroll>
    </View>
  );
}

/** How long the check-in card has the phone to itself, if the site doesn't answer before. */
const HEAD_START = 250;

function Blocks({ children }: PropsWithChildren) {
  const { isWaiting } = useAttendance();
  const isOver = useHasLasted(true, HEAD_START);
  return isWaiting && !isOver ? null : <InTurn>{children}</InTurn>;
}

/** How long a silent site may hold back what waits for the end of the start, the chat button for one. */
const LONGEST_START = 2000;

/** The last block: what can wait now waits only until the check-in card knows how the day stands. */
function StartEnd() {
  const { isWaiting } = useAttendance();
  const isOver = useHasLasted(true, LONGEST_START) || !isWaiting;
  useEffect(() => {
    if (isOver) endStart();
  }, [isOver]);
  return null;
}

/** A component of its own: a running check-out draws the card again, not the page. */
function CheckIn() {
  const navigation = useStack();
  const isCheckingOut = useIsUnderway(CHECK_OUT);
  const { isCheckedIn } = useAttendance();

  const handleCheckInCardPress = useCallback(() => {
    const { oprData, getOprData } = appStore.getState();
    const goHome = () => void getOprData();
    if (oprData.isOperatingUnit === 1) navigation.navigate('ChangeAct', { goHome });
    else if (isCheckedIn) showConfirmCheckOutDialog();
    else navigation.navigate('FitToWork', { goHome });
  }, [navigation, isCheckedIn]);

  return <CheckInCard onPress={handleCheckInCardPress} loading={isCheckingOut} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: greys.page },
  top: { marginBottom: 140 }, // the card hangs over the banner's lower edge
});
