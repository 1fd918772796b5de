/*
 * Shows a full page: a header with a subtitle, a way back and an action, a scrolling body, a fixed
 * foot and a bottom strip. The body renders one set of menu entries twice, first with their own
 * settings and then with colours, a press handler and a trailing icon given by the list, so the
 * two can be compared. The page holds no state.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button, Icon, type MenuItem, MenuList, PageContainer, SectionHeader, Text } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { tell } from './tell';

/**
 * The entries cover the cases the menu must tell apart: show true, show false and show left out,
 * with and without a description, with colours of their own, and with an image given alongside an
 * icon.
 */
const entries: MenuItem[] = [
  { label: 'Fit To Work', description: 'Pernyataan kesehatan sebelum bekerja', icon: 'heart-pulse', show: true },
  { label: 'Tanpa show', icon: 'eye-off' },
  {
    label: 'Catatan Kehadiran',
    icon: 'calendar-clock',
    iconColor: '#4CAF50',
    iconBackgroundColor: '#E8F5E9',
    // In the second list this entry has a handler of its own as well as the list's. The two tell
    // different words, so the message shows which one ran.
    onPress: () => tell('own onPress'),
    show: true,
  },
  { label: 'Saya Peduli', iconImage: require('@/assets/image/logo.png'), icon: 'heart', show: true },
  { label: 'Tersembunyi', icon: 'eye-off', show: false },
];

/** A page as forms have it: a header with everything, and one action at the foot. */
export function Page() {
  // Used by the header's back button alone; the button at the foot has no handler.
  const { goBack } = useStack();
  return (
    <PageContainer
      title="Pengajuan Cuti"
      subtitle="Isi data cuti dan tunggu persetujuan atasan"
      onBack={goBack}
      rightActions={<Icon name="bell-outline" size={24} />}
      bottom={<Text style={styles.tab}>Semua pengajuan</Text>}
      showSafeAreaBorder={false}
      safeAreaBackgroundColor={colors.white}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <SectionHeader title="MENU" />
        <MenuList items={entries} />
        <SectionHeader title="DIATUR OLEH DAFTAR" indicatorColor="#FF9800" containerStyle={styles.second} />
        <MenuList
          items={entries}
          iconColor="#FF9800"
          iconBackgroundColor="#FFF3E0"
          onItemPress={({ label }) => tell('onItemPress', label)}
          renderTrailing={() => <Icon name="pin-outline" color="#FF9800" />}
        />
      </ScrollView>
      <View style={styles.foot}>
        <Button label="AJUKAN CUTI" icon="send" />
      </View>
    </PageContainer>
  );
}

/**
 * The foot needs no positioning, since it stands after the scroll view and not inside it, and so
 * stays put while the entries scroll.
 */
const styles = StyleSheet.create({
  tab: { paddingVertical: 12, textAlign: 'center', fontWeight: '600', color: colors.primary },
  content: { padding: 16 },
  second: { marginTop: 24 },
  foot: { padding: 16, backgroundColor: colors.white },
});
