/*
 * Shows one damage report in a sheet that is open exactly while a `detail` is given; it keeps no
 * state, so closing means that the parent takes the `detail` away in `onClose`. The fixed fields
 * each become a `Line`, and the damaged items follow as pairs of component and remark. Values of
 * the reply pass through `textOf` on their way to the screen.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { type GlyphName, Icon, Sheet, Text } from '@/components/kit';
import type { P2hDamageDetail } from '@/services/approval/damage';
import { greys } from '@/theme/greys';
import { type Reply, textOf } from '@/utils/reply';

type Props = { detail?: P2hDamageDetail; onClose: () => void };

/** What an operator has found broken, and whether the unit may run all the same. */
export function DamageSheet({ detail, onClose }: Props) {
  // Drawn without a `detail` too, while the sheet is hidden; the empty object then makes all five
  // undefined instead of throwing.
  const { document_no, opt_nama, code_number, hazard_code, opt_status }: Reply = detail ?? {};
  // An exact match: another case, an extra space or a missing status gives the red octagon, not
  // the green check.
  const isReady = opt_status === 'SIAP OPERASI';
  return (
    <Sheet
      visible={detail !== undefined}
      onClose={onClose}
      label="Summary laporan kerusakan unit"
      closesByDrag
      style={styles.sheet}
    >
      <Text role="heading" style={styles.title}>
        {'SUMMARY LAPORAN\nKERUSAKAN UNIT'}
      </Text>
      <ScrollView contentContainerStyle={styles.content}>
        <Line icon="file-document-outline" text={document_no} />
        <Line icon="account" text={opt_nama} />
        <Line icon="bulldozer" text={code_number} />
        <Line icon="alert" color="#FF9800" text={hazard_code} />
        <Line
          icon={isReady ? 'check-circle' : 'alert-octagon'}
          color={isReady ? '#4CAF50' : '#F44336'}
          text={opt_status}
        />
        <Text role="heading" style={styles.heading}>
          {'Catatan Operator '}
        </Text>
        {detail?.item_damage.map(({ component, remark }, place) => (
          <View key={String(place)} style={styles.damage}>
            <Text style={styles.component}>{textOf(component)}</Text>
            <Text style={styles.remark}>{textOf(remark)}</Text>
          </View>
        ))}
      </ScrollView>
    </Sheet>
  );
}

type LineProps = { icon: GlyphName; color?: string; text: unknown };

/**
 * Unless a line brings its own colour, its icon is grey.
 */
const Line = ({ icon, color = greys.muted, text }: LineProps) => (
  <View style={styles.line}>
    <Icon name={icon} size={22} color={color} />
    <Text style={styles.text}>{textOf(text)}</Text>
  </View>
);

/**
 * Measured once, when the module loads, so a later turn of the device doesn't change it: a window
 * 800 high gives a sheet of 630.
 */
const height = Dimensions.get('window').height - 170;

const styles = StyleSheet.create({
  sheet: { height, maxHeight: height },
  title: { marginTop: 28, marginBottom: 12, fontSize: 17, fontWeight: '700', textAlign: 'center', color: greys.title },
  content: { paddingHorizontal: 20, paddingBottom: 24 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 36 },
  text: { flex: 1, fontSize: 15, color: greys.title },
  heading: { marginTop: 16, marginBottom: 4, fontSize: 15, fontWeight: '600', color: greys.title },
  damage: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: greys.line,
  },
  component: { width: 120, fontSize: 14, fontWeight: '600', color: greys.title },
  remark: { flex: 1, fontSize: 14, color: greys.text },
});
