/*
 * Shows the version footer and puts two support functions behind repeated taps. Both pressables
 * count with useSevenTaps, each with its own counter and pause. The version's seventh tap sets
 * revealed, whose effect blinks the text and hides the system's version again after three seconds;
 * the logo's seventh tap runs exportLog.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { settings } from '@/config/settings';
import { appStore } from '@/context';
import { alert } from '@/platform/alerts';
import { haptics } from '@/platform/haptics';
import { greys } from '@/theme/greys';
import { failureText } from '@/utils/failure';
import { exportToPublicFolder, logAppStateSnapshot, logStorageSnapshot } from '@/utils/Logger';
import { ServerImage } from '../kit/ServerImage';
import { Text } from '../Text';
import { nativeDriver } from '../useGlide';

type Props = { version: string; systemVersion: string; textColor?: string };

const TAPS = 7;
const VERSION_PAUSE = 2000;
const LOGO_PAUSE = 3000;
const REVEAL_TIME = 3000;

async function exportLog() {
  try {
    // The snapshots go first, so that the exported log can contain them. If one of the three steps
    // fails, the later ones are skipped and an alert shows the failure.
    await logAppStateSnapshot(appStore.getState());
    await logStorageSnapshot();
    const { folderName } = await exportToPublicFolder();
    alert('Log Exported', `Log file saved. Check ${folderName}`);
  } catch (failure) {
    alert('Export Failed', failureText(failure, 'Unknown error'));
  }
}

/** Marks a change of the version text. */
function blink(opacity: Animated.Value) {
  haptics.play('notificationSuccess');
  // 150 ms out and 150 ms in, so a blink takes 300 ms.
  const fade = (toValue: number) => Animated.timing(opacity, { toValue, duration: 150, ...nativeDriver });
  Animated.sequence([fade(0), fade(1)]).start();
}

/** Counts taps that follow each other without a long pause; the seventh calls back. */
function useSevenTaps(pause: number, onSeventh: () => void) {
  // Refs, because the count must outlast a render without causing one.
  const count = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    // Each tap restarts the pause, so it limits the gap between two taps and not the whole series:
    // with 2,000 ms, seven taps 1.9 seconds apart take 11.4 seconds and still count.
    clearTimeout(timer.current);
    count.current += 1;
    if (count.current === TAPS) {
      // Back to 0 with no timer running, so the next tap starts a new series.
      count.current = 0;
      onSeventh();
    } else
      timer.current = setTimeout(() => {
        count.current = 0;
      }, pause);
  };
}

/**
 * The application's name and version. For the support: seven quick taps on the version reveal the system's version, on
 * the logo they export the diagnostic log.
 */
export function AppVersion({ version, systemVersion, textColor = greys.muted }: Props) {
  const [revealed, setRevealed] = useState(false);
  // Created once by the initializer; a new value per render would cut a running animation off from
  // the text.
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    // Hiding runs this effect again, and it stops here. The cleanup below keeps the timer from
    // firing after unmount.
    if (!revealed) return;
    blink(opacity);
    const timer = setTimeout(() => {
      blink(opacity);
      setRevealed(false);
    }, REVEAL_TIME);
    return () => clearTimeout(timer);
  }, [revealed, opacity]);

  // Taps are ignored while the system's version is shown, so they do not count towards the next
  // reveal.
  const tapVersion = useSevenTaps(VERSION_PAUSE, () => setRevealed(true));
  const tapLogo = useSevenTaps(LOGO_PAUSE, exportLog);
  const color = { color: textColor };
  return (
    <View style={styles.footer}>
      <View style={styles.row}>
        <Text style={[styles.name, color]}>Tarvo Team </Text>
        <Pressable hitSlop={12} onPress={() => revealed || tapVersion()}>
          <Animated.Text style={[styles.version, color, { opacity }]}>
            {revealed ? systemVersion : version}
          </Animated.Text>
        </Pressable>
      </View>
      <Text style={[styles.poweredBy, color]}>Powered By</Text>
      <Pressable hitSlop={12} onPress={tapLogo} style={styles.logoButton}>
        <ServerImage
          url={settings.vendorLogo}
          alt="Brantel"
          contentFit="contain"
          tintColor={textColor}
          style={styles.logo}
        />
      </Pressable>
      <Text style={styles.vendor}>BRANTEL</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', marginTop: 24, marginBottom: 12 },
  row: { flexDirection: 'row', marginBottom: 50 },
  name: { fontSize: 11, fontWeight: '600' },
  version: { fontFamily: 'monospace', fontSize: 11, fontWeight: '700' },
  poweredBy: { marginBottom: 7, fontSize: 11 },
  logoButton: { marginBottom: 8 },
  logo: { width: 30, height: 30 },
  vendor: { fontSize: 8, color: '#192a56' },
});
