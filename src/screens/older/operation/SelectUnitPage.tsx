/*
 * Puts the unit picker `Alat` under a top bar. Both get the same handler, so leaving either way
 * leads to "Home" and not to the previous page.
 */
import { StyleSheet, View } from 'react-native';
import { TopBar } from '@/components/kit';
import { Alat } from '@/components/older/recordPicker/Alat';
import { useStack } from '@/context/navigation';

export function SelectUnitPage() {
  const { navigate } = useStack();
  const goHome = () => navigate('Home');
  return (
    <View role="main" style={styles.page}>
      <TopBar title="Pilih Unit" onBack={goHome} />
      <Alat goBack={goHome} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
