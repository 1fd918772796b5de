import { StyleSheet, View } from 'react-native';
import { Card, MeterField, Text, TextInput } from '@/components/kit';
import { greys } from '@/theme/greys';

type Props = {
  stopLabel: string;
  hmStop?: string;
  setHmStop: (hmStop: string) => void;
  lokasi?: string;
  setLokasi: (lokasi: string) => void;
};

/** A field's name stands in its placeholder, and above it once that is gone. */
export const StopFields = ({ stopLabel, hmStop, setHmStop, lokasi, setLokasi }: Props) => (
  <Card style={styles.card}>
    <View>
      <Text style={styles.label}>{hmStop === undefined ? ' ' : stopLabel}</Text>
      <MeterField placeholder="Hourmeter" value={hmStop ?? ''} onChangeText={setHmStop} inputStyle={styles.reading} />
    </View>
    <View>
      <Text style={styles.label}>{lokasi === undefined ? ' ' : 'Lokasi Parkir'}</Text>
      <TextInput
        placeholder=" Lokasi Parkir"
        value={lokasi ?? ''}
        onChangeText={setLokasi}
        multiline
        numberOfLines={2}
      />
    </View>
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
  card: { gap: 8, paddingTop: 10 },
  label: { marginBottom: 4, fontSize: 13, fontWeight: '600', color: greys.text },
  reading: { fontSize: 20, fontWeight: '600' },
  notice: { marginTop: 8, padding: 12, borderRadius: 12, backgroundColor: '#FEF9C3' },
  noticeTitle: { fontSize: 13, fontWeight: '700', color: greys.title },
  noticeText: { fontSize: 12, lineHeight: 18, color: greys.text },
});
