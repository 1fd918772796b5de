import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, TextInput } from '@/components/kit';
import type { LeaveForm } from '@/services/ess/leave';
import { greys } from '@/theme/greys';
import { FormatDate } from '@/utils/FormatDate';
import { textOf } from '@/utils/reply';
import { DetailToggle } from './DetailToggle';

/** What the site knows of the employee. It can only be read, and stays closed until somebody wants to. */
export function PersonalDetails({ form }: { form: LeaveForm }) {
  const [isDetailVisible, setIsDetailVisible] = useState(false);
  return (
    <Card>
      <DetailToggle isVisible={isDetailVisible} onToggle={() => setIsDetailVisible(!isDetailVisible)} />
      {isDetailVisible && (
        <>
          <TextInput readOnly label="Nama" value={form.nama} />
          <TextInput readOnly label="Position" value={form.posisi} />
          <TextInput readOnly label="MS" value={textOf(form.statusPerkawinan)} />
          <TextInput readOnly label="Join Date" value={form.tglBergabung} />
          <TextInput readOnly label="POH" value={form.penerimaan} />
          <TextInput readOnly label="Home Address" value={form.alamat} multiline numberOfLines={3} />
          <View style={styles.divider} />
          <View style={styles.pair}>
            <TextInput
              readOnly
              label="Akhir Cuti lalu"
              value={FormatDate.textDate(form.lastCuti)}
              containerStyle={styles.half}
            />
            <TextInput
              readOnly
              label="Tgl Induksi"
              value={FormatDate.textDate(form.tgl_induksi)}
              containerStyle={styles.half}
            />
          </View>
          <TextInput readOnly label="Estimasi Cuti Berikutnya" value={FormatDate.textDate(form.next_cuti)} />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: greys.line },
  /** One under the other on a phone where a date doesn't fit into half the width. */
  pair: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  half: { width: 'auto', flexGrow: 1, flexBasis: 140 },
});
