/*
 * Draws the card with the unit's last parking place and the field for its meter reading at the
 * start. It keeps no state: an edit leaves through setHmStart and comes back as hmStart.
 */
import { StyleSheet } from 'react-native';
import { Card, Icon, MeterField, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import type { Reach } from '@/utils/meterReading';

type Props = {
  lastParkLocation: string;
  hmStart: string;
  setHmStart: (reading: string) => void;
  /**
   * From useStartOperation it carries the unit's last reading and a most of 200, the same limit
   * that decides there whether the activity fields appear.
   */
  reach: Reach;
  placeholder: string;
};

/** Where the unit waits, and what its meter says before it moves. */
export const LastParkLocation = ({ lastParkLocation, hmStart, setHmStart, reach, placeholder }: Props) => (
  <Card>
    <Text style={styles.label}>Lokasi Parkir</Text>
    <Text style={styles.place}>
      <Icon name="map-marker" size={18} color="#ef4444" /> {lastParkLocation}
    </Text>
    <MeterField
      reach={reach}
      aria-label="HM/KM Start"
      label="HM/KM Start"
      placeholder={placeholder}
      value={hmStart}
      onChangeText={setHmStart}
    />
  </Card>
);

const styles = StyleSheet.create({
  label: { marginBottom: -12, fontSize: 14, fontWeight: '600', color: '#333' },
  place: { fontSize: 16, fontWeight: '600', color: greys.title },
});
