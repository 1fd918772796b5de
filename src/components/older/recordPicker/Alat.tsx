/*
 * Lists the units of the signed-in employee and checks in with the one confirmed. Choosing only
 * stores the unit here; `SearchableList` then shows it with buttons to confirm or to go back to
 * the list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/components/useLoad';
import { useApp } from '@/context';
import { alertFailure } from '@/platform/alerts';
import { fetchOwnUnits } from '@/services/older/records';
import { colors } from '@/theme/colors';
import { type Reply, textOf } from '@/utils/reply';
import { SearchableList } from './SearchableList';

const codeOf = ({ code_number }: Reply) => textOf(code_number);

/** One of the employee's units, to check in with. */
export function Alat({ goBack }: { goBack: () => void }) {
  const nrp = useApp((app) => app.userData.nrp);
  const checkIn = useApp((app) => app.checkIn);
  const units = useLoad(() => fetchOwnUnits(nrp), [nrp], { onFailure: alertFailure });
  // Empty means nothing is chosen, which is what makes `SearchableList` show the list again after
  // a reset.
  const [unit, setUnit] = useState('');
  return (
    <View style={styles.panel}>
      <SearchableList
        value={unit}
        title="Cari"
        records={units}
        searched={codeOf}
        onChoose={setUnit}
        onConfirm={() => checkIn?.(unit, goBack)}
        onReset={() => setUnit('')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ panel: { flex: 1, paddingTop: 12, backgroundColor: colors.white } });
