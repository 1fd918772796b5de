/*
 * Wraps a screen in an error boundary and, on request, in a safe area. The function component
 * reads route and navigation through hooks and gives the guard the page's name and a way back,
 * since a class can't call hooks. An error while drawing sets the guard's one flag, and an error
 * page stands in until a retry clears it.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { Component, type PropsWithChildren, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BackButton } from '@/components/BackButton';
import { ErrorData } from '@/components/kit/ErrorData';
import { describeFailure } from '@/utils/failure';
import { Logger } from '@/utils/Logger';

type Props = PropsWithChildren<{ useSafeArea?: boolean; componentPath?: string }>;

const RULE = '='.repeat(60);

/** Around every screen: tells the console of the visit, keeps clear of the system's areas, catches what the screen throws. */
export function ScreenWrapper({ useSafeArea = false, componentPath, children }: Props) {
  const { name } = useRoute();
  const navigation = useNavigation();

  useEffect(() => {
    console.log(RULE);
    console.log(`📱 Visiting Page: ${name}`);
    console.log(`📂 Component Path: ${componentPath ?? 'Not specified'}`);
    console.log(RULE);
  }, [name, componentPath]);

  // With nothing to go back to, `onLeave` is undefined and the error page has no back button.
  const screen = (
    <CrashGuard page={name} onLeave={navigation.canGoBack() ? navigation.goBack : undefined}>
      {children}
    </CrashGuard>
  );
  if (!useSafeArea) return screen;
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.frame}>
      <StatusBar style="dark" />
      {screen}
    </SafeAreaView>
  );
}

type GuardProps = PropsWithChildren<{ page: string; onLeave?: () => void }>;

/** React catches a throwing screen in a class component alone. */
class CrashGuard extends Component<GuardProps, { hasCrashed: boolean }> {
  override state = { hasCrashed: false };
  /**
   * Runs during rendering, so it may only return new state. Logging waits for `componentDidCatch`.
   */
  static getDerivedStateFromError = () => ({ hasCrashed: true });

  /**
   * Errors from event handlers and promises don't arrive here, as React catches only what is
   * thrown while it renders or runs lifecycles and effects.
   */
  override componentDidCatch(failure: unknown) {
    void Logger.error('SCREEN', `${this.props.page} crashed: ${describeFailure(failure)}`);
  }

  override render() {
    const { children, onLeave } = this.props;
    // A retry mounts the children afresh, with their state lost. If they throw again, the error
    // page returns.
    if (!this.state.hasCrashed) return children;
    return (
      <SafeAreaView style={styles.frame}>
        <ErrorData onRetry={() => this.setState({ hasCrashed: false })} />
        {onLeave && <BackButton onPress={onLeave} />}
      </SafeAreaView>
    );
  }
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: '#ffffff' } });
