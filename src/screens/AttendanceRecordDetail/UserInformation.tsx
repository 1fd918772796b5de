/*
 * Shows an employee as three labelled rows, the first of which joins name, department and number
 * into one text. Without an employee the labels and colons are still drawn and the values stay
 * blank, so the block can be shown before its data has come.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import type { AttendanceReport } from '@/services/attendance/records';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { tailwindColors } from '@/theme/tailwindColors';

type Props = { dataInfo: AttendanceReport['employee'] };
type Texts = NonNullable<Props['dataInfo']>;

/**
 * The defaults stand in for undefined, not for null, which would be printed as a word. With nama
 * "Ani" and nrp "123" but no dept, the slash and the brackets remain around the gap.
 */
const nameOf = ({ nama = '', dept = '', nrp = '' }: Texts) => `${nama} / ${dept} ( ${nrp} )`;

export const UserInformation = ({ dataInfo }: Props) => (
  <View style={styles.lines}>
    <Line label="Nama" value={dataInfo && nameOf(dataInfo)} />
    <Line label="Jabatan" value={dataInfo?.jabatan} />
    <Line label="Posisi" value={dataInfo?.posisi} />
  </View>
);

const Line = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.line}>
    <Text maxFontSizeMultiplier={columnFontLimit} style={styles.label}>
      {label}
    </Text>
    <Text style={styles.colon}>:</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: 4, padding: 16 },
  line: { flexDirection: 'row' },
  label: { width: '28%', fontSize: 14, color: tailwindColors.grey500 },
  colon: { width: 14, fontSize: 14, color: tailwindColors.grey500 },
  value: { flex: 1, fontSize: 14, fontWeight: '500', color: tailwindColors.grey900 },
});
