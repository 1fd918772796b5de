/*
 * Passes screenshots on to subscribers and draws the card of device and app details that is meant
 * to be caught by one. Components subscribe with useScreenshotAware, other code with
 * screenshotEvent; both end up in one module-wide set, so removeAllListeners reaches the two
 * alike. The card itself doesn't subscribe: whoever owns `visible` has to listen and clear it.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useApp } from '@/context';
import { device } from '@/platform/device';
import { ScrollView } from '@/platform/ScrollView';
import { onScreenshot } from '@/platform/screenshots';
import type { Off } from '@/platform/types';
import { Icon } from './kit/Icon';
import { Overlay } from './Overlay';
import { Text } from './Text';

/**
 * Holds the remove functions, not the callbacks. The same callback added twice gives two entries,
 * each with its own removal.
 */
const listeners = new Set<Off>();

/** Every screenshot, for whoever is no component. */
export const screenshotEvent = {
  addListener(callback: () => void) {
    const off = onScreenshot(callback);
    // Undoes both halves, the platform's subscription and the entry here, so that
    // removeAllListeners doesn't run it a second time.
    const remove = () => {
      off();
      listeners.delete(remove);
    };
    listeners.add(remove);
    return { remove };
  },
  removeAllListeners() {
    // Each call deletes its own entry from the set being walked. A Set allows that: the remaining
    // entries are still visited.
    for (const remove of listeners) remove();
  },
};

/** Calls back after each screenshot while the component is shown. */
export function useScreenshotAware(callback: () => void) {
  // `remove` can be handed over bare as the cleanup because it relies on closures and not on
  // `this`. The callback must keep its identity between renders, or each render unsubscribes and
  // subscribes anew.
  useEffect(() => screenshotEvent.addListener(callback).remove, [callback]);
}

/** The phone's details for a problem report. The next screenshot holds them, and closes the card again. */
export function ScreenCaptureOverlay({ visible }: { visible: boolean }) {
  // Both hooks stand before the early return, as hooks must run in the same order on each render.
  // An empty version is shown as "v-".
  const version = useApp((app) => app.app_version);
  const systemVersion = useApp((app) => app.app_system_version);
  if (!visible) return null;
  return (
    <Overlay visible label="Informasi Perangkat" dim="rgba(0,0,0,0.55)" style={styles.card}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          Informasi Perangkat
        </Text>
        <View style={styles.divider} />
        <Text style={styles.section}>Perangkat</Text>
        <Row label="Brand" value={device.brand} />
        <Row label="Model" value={device.model} />
        <Row label={device.systemName} value={device.systemVersion} />
        {device.apiLevel !== undefined && <Row label="API Level" value={String(device.apiLevel)} />}
        <View style={styles.divider} />
        <Text style={styles.section}>Aplikasi</Text>
        <Row label="App Version" value={`v${version || '-'}`} />
        <Row label="System Version" value={`v${systemVersion || '-'}`} />
        <View style={styles.divider} />
        <Icon name="cellphone-screenshot" size={30} color="#576574" style={styles.icon} />
        <Text style={styles.instruction}>
          <Bold>Lakukan screenshot lagi</Bold> untuk melakukan tangkapan layar detail informasi berikut, lalu{' '}
          <Bold>bagikan</Bold> juga gambar informasi ini untuk <Bold>pelaporan masalah</Bold>.
        </Text>
        <Text style={styles.instruction}>
          Setelah dilakukan <Bold>screenshot lagi</Bold>, layar ini akan <Bold>tertutup secara otomatis</Bold>.
        </Text>
      </ScrollView>
    </Overlay>
  );
}

const Row = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const Bold = ({ children }: PropsWithChildren) => <Text style={styles.bold}>{children}</Text>;

/**
 * `flexShrink` lets the card give way on a low screen; the ScrollView inside then scrolls.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    flexShrink: 1,
    margin: 32,
    borderRadius: 16,
    backgroundColor: '#fff',
    boxShadow: '0 4px 8px #00000033',
  },
  content: { paddingVertical: 20, paddingHorizontal: 24 },
  title: { fontSize: 16, fontWeight: 'bold', letterSpacing: 0.3, textAlign: 'center', color: '#E42E2B' },
  divider: { height: 1, marginVertical: 10, backgroundColor: '#ecf0f1' },
  section: { fontSize: 11, fontWeight: '600', letterSpacing: 0.8, textTransform: 'uppercase', color: '#808080' },
  row: { flexDirection: 'row', marginVertical: 4 },
  label: { flex: 1, fontSize: 13, color: '#576574' },
  value: { flexShrink: 1, fontSize: 13, fontWeight: '600', textAlign: 'right', color: '#1F4068' },
  icon: { marginBottom: 10, textAlign: 'center' },
  instruction: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: '#576574' },
  bold: { fontWeight: 'bold', color: '#1F4068' },
});
