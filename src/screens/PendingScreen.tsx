/*
 * Draws a centred notice that the page is on its way, with a button back where there is somewhere
 * to go.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { Icon, Text } from '@/components/kit';
import { greys } from '@/theme/greys';

/** Stands in for a page that is still to be built. */
export default function PendingScreen() {
  const navigation = useNavigation();
  // If this is the first page and no navigator around it can go back either, canGoBack is false
  // and the button is left out.
  return (
    <View style={styles.page}>
      <View style={styles.notice}>
        <Icon name="hard-hat" size={56} color="#F79F1F" />
        <Text role="heading" style={styles.title}>
          Segera hadir
        </Text>
        <Text style={styles.text}>Halaman ini sedang disiapkan.</Text>
      </View>
      {navigation.canGoBack() && <BackButton onPress={navigation.goBack} />}
    </View>
  );
}

/**
 * The notice takes the free height of the page, which keeps its content in the middle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, padding: 32 },
  title: { fontSize: 20, fontWeight: '700', textAlign: 'center', color: '#111827' },
  text: { fontSize: 15, textAlign: 'center', color: greys.text },
});
