import { StyleSheet } from 'react-native';
import { Card, Icon, Text } from '@/components/kit';
import { MeterField } from '@/components/kit/MeterField';
import { greys } from '@/theme/greys';

type Props = {
  lastParkLocation: string;
  hmStart: string;
  setHmStart: (reading: string) => void;
  /** Shown while what is typed can't be right. */
  lastHm?: string;
  placeholder: string;
};

/** Where the unit waits, and what its meter says before it moves. */
export const LastParkLocation = ({ lastParkLocation, hmStart, setHmStart, lastHm, placeholder }: Props) => (
  <Card>
    <Text style={styles.label}>Lokasi Parkir</Text>
    <Text style={styles.place}>
      <Icon name="map-marker" size={18} color="#ef4444" /> {lastParkLocation}
    </Text>
    <MeterField label="HM/KM Start" placeholder={placeholder} value={hmStart} onChangeText={setHmStart} />
    {lastHm && <Text style={styles.hint}>HM/KM terakhir: {lastHm}</Text>}
  </Card>
);

const styles = StyleSheet.create({
  label: { marginBottom: -12, fontSize: 14, fontWeight: '600', color: '#333' },
  hint: { marginTop: -8, fontSize: 13, color: greys.muted },
  place: { fontSize: 16, fontWeight: '600', color: greys.title },
});
