/*
 * Holds the two inputs of the stop, the final meter reading and the parking place, above a notice
 * on filling them in with care. Both values belong to the caller, and each edit goes straight back
 * to it.
 */
import { StyleSheet, View } from 'react-native';
import { Card, MeterField, Text, TypedField } from '@/components/kit';
import { greys } from '@/theme/greys';
import type { Reach } from '@/utils/meterReading';

type Props = {
  /**
   * StopOperationPage builds it from the reading at the start and the operation's max_running.
   */
  reach: Reach;
  stopLabel: string;
  /**
   * Undefined means not yet typed, and differs from an empty text: undefined hides the label above
   * the field, while '' would keep it. The page draws its send bar by the same test.
   */
  hmStop?: string;
  setHmStop: (hmStop: string) => void;
  lokasi?: string;
  setLokasi: (lokasi: string) => void;
};

/** A field's name stands in its placeholder, and above it once that is gone. */
export const StopFields = ({ reach, stopLabel, hmStop, setHmStop, lokasi, setLokasi }: Props) => (
  <Card>
    <MeterField
      reach={reach}
      label={hmStop === undefined ? '' : stopLabel}
      placeholder="Hourmeter"
      value={hmStop ?? ''}
      onChangeText={setHmStop}
      inputStyle={styles.reading}
    />
    <TypedField
      label="Lokasi Parkir"
      placeholder=" Lokasi Parkir"
      value={lokasi}
      onChangeText={setLokasi}
      multiline
      numberOfLines={2}
    />
    <View style={styles.notice}>
      <Text style={styles.noticeTitle}>PERHATIAN</Text>
      <Text style={styles.noticeText}>
        Pastikan anda menginput HM dengan benar dan mengisi lokasi parkir dengan jelas dan akurat agar rekan anda bisa
        dengan mudah menemukan lokasi unit anda .
      </Text>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  reading: { fontSize: 20, fontWeight: '600' },
  notice: { padding: 12, borderRadius: 12, backgroundColor: '#FEF9C3' },
  noticeTitle: { fontSize: 13, fontWeight: '700', color: greys.title },
  noticeText: { fontSize: 12, lineHeight: 18, color: greys.text },
});
