/*
 * Lays one unit's record over the screen as a card of label and value lines. The caller's `device`
 * both opens the card and fills it, so without one the overlay is hidden and its list is empty.
 * `linesOf` turns the record into pairs in the order they are shown, with `withAge` extending the
 * two times. The card keeps no state: backdrop, button and overlay all end in `onClose`, and the
 * caller has to clear `device`.
 */
import { StyleSheet, View } from 'react-native';
import { Overlay, ScrollView, StyledButton, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { getDuration } from './age';
import type { DeviceStatusRecord } from './devices';

/**
 * An empty time comes back unchanged, without a call to `getDuration`, and its line then shows
 * 'N/A'. The two strings are joined directly, so any space between them has to come from
 * `getDuration`.
 */
const withAge = (time: string) => time && time + getDuration(time);

/**
 * The labels are also the React keys of the lines, so no two may be alike. Only the number 1
 * counts as installed; 0 or a missing value gives 'Not Installed (0)'.
 */
const linesOf = (device: DeviceStatusRecord) => [
  ['Unit Status:', device.unitStatus],
  ['Module:', device.module],
  ['Firm Version:', device.firm],
  ['Installed Status:', device.installed === 1 ? 'Installed (1)' : 'Not Installed (0)'],
  ['Live Location:', device.dataStatus.live_location],
  ['Production Status:', device.dataStatus.production],
  ['Last Location Update:', withAge(device.lastActiveDate.live_location)],
  ['Last Production Update:', withAge(device.lastActiveDate.production)],
];

/** All that is known of one unit's device. */
export function DeviceCard({ device, onClose }: { device?: DeviceStatusRecord; onClose: () => void }) {
  const title = `${device?.codeName ?? ''} Details`;
  return (
    <Overlay visible={Boolean(device)} label={title} onClose={onClose} onBackdropPress={onClose} style={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.lines}>
        {device &&
          linesOf(device).map(([label, value]) => (
            <View key={label} style={styles.line}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value}>{value || 'N/A'}</Text>
            </View>
          ))}
      </ScrollView>
      <StyledButton onPress={onClose} style={styles.close}>
        <Text style={styles.closeText}>Close</Text>
      </StyledButton>
    </Overlay>
  );
}

/**
 * `flexGrow: 0` lets the card be as short as its lines, until 90% of the height makes them scroll.
 * A value wraps below its label when a line has less than 160 + 8 + 120 = 288 for both.
 */
const styles = StyleSheet.create({
  card: {
    width: '90%',
    maxWidth: 420,
    maxHeight: '90%',
    gap: 16,
    padding: 20,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  title: { fontSize: 18, fontWeight: 'bold', color: greys.title },
  scroll: { flexGrow: 0 },
  lines: { gap: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  label: { minWidth: 160, maxWidth: '100%', fontSize: 13, color: greys.label },
  value: { flexGrow: 1, flexBasis: 120, fontSize: 13, fontWeight: '600', color: greys.title },
  close: { minHeight: 48, borderRadius: 12, backgroundColor: colors.azureBlue },
  closeText: { fontSize: 16, fontWeight: '600', color: colors.white },
});
