/*
 * Shows a card with the last parking location over the page. The store decides whether it is
 * visible, so other code opens it by setting the flag there, and both the OK button and the
 * overlay's own closing clear the same flag.
 */
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/kit/Divider';
import { Icon } from '@/components/kit/Icon';
import { Overlay } from '@/components/Overlay';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { appStore, useApp } from '@/context';
import { greys } from '@/theme/greys';
import { toText } from './personal/toText';

/**
 * It reads the store when it is called, so it needs no hook and can stand outside the component.
 */
const close = () => appStore.getState().setLastParkingLocationDialogVisible(false);

/** Where the unit of today's check-in was last parked. */
export function ModalLastParking() {
  const isVisible = useApp((app) => app.lastParkingLocationDialogVisible);
  // `Boolean` turns a falsy value such as 0 into false, which draws nothing, where a bare 0 would
  // be drawn as text outside a `Text`.
  const unit = useApp(({ status }) => Boolean(status.isCheckedIn) && status.unit); // until then it is an example
  // The location does not depend on the check-in: it is drawn even when the heading with the unit
  // is left out.
  const location = useApp((app) => app.oprData.lastParkingLocation);
  return (
    <Overlay
      visible={isVisible}
      label="Last Parking Location"
      onClose={close}
      dim="rgba(0, 0, 0, 0.3)"
      style={styles.card}
    >
      {unit && (
        <Text role="heading" aria-level={2} style={styles.unit}>
          {toText(unit)}
        </Text>
      )}
      <Text style={styles.label}>Last Parking Location</Text>
      <View style={styles.band}>
        <Icon name="map-marker" size={24} color="#374151" />
        <Text style={styles.location}>{toText(location)}</Text>
      </View>
      <Divider />
      <StyledButton onPress={close} style={styles.button}>
        <Text style={styles.buttonText}>OK</Text>
      </StyledButton>
    </Overlay>
  );
}

/**
 * The card stretches to the width of the screen less its margins. `flex: 1` gives the location the
 * room beside the icon, so a long one wraps instead of running out of the band.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', marginHorizontal: 20, padding: 20, borderRadius: 5, backgroundColor: '#FFFFFF' },
  unit: { fontSize: 20, fontWeight: '600', color: greys.title },
  label: { marginBottom: 12, fontSize: 14, color: greys.text },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    marginBottom: 16,
    padding: 20,
    backgroundColor: '#d1d5db',
  },
  location: { flex: 1, fontSize: 16, color: greys.title },
  button: {
    alignSelf: 'flex-end',
    width: 100,
    minHeight: 44,
    marginTop: 16,
    borderRadius: 5,
    backgroundColor: '#000000',
  },
  buttonText: { fontSize: 15, fontWeight: '600', color: '#FFFFFF' },
});
