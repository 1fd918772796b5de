/*
 * Lists what the wallet offers in a sheet and opens the wallet from there. The button does not
 * navigate at once: it notes the wish and asks the caller to close. When the sheet then drops its
 * content, the cleanup of an effect reads the note and navigates. Closing in another way leaves
 * the note unset, and nothing follows.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useStack } from '@/context/navigation';
import { greys } from '@/theme/greys';
import { type GlyphName, Icon } from '../kit/Icon';
import { Sheet } from '../kit/Sheet';
import { Text } from '../Text';

/**
 * `visible` belongs to the caller, and `onClose` has to make it false: the wallet opens only once
 * the sheet has gone.
 */
type Props = { visible: boolean; onClose: () => void };

/**
 * Drawn in this order. The title is the React key and must stay unique, and `GlyphName` lets the
 * type check catch an unknown icon.
 */
const features: { icon: GlyphName; title: string; description: string }[] = [
  {
    icon: 'send',
    title: 'Transfer Antar Karyawan',
    description: 'Kirim saldo ke rekan kerja hanya dengan NRP atau scan QR.',
  },
  {
    icon: 'qrcode-scan',
    title: 'Scan QR Bayar',
    description: 'Pindai QR rekan untuk transfer cepat tanpa input manual.',
  },
  { icon: 'cash-plus', title: 'Top Up Saldo', description: 'Tambahkan saldo ke wallet Anda dengan mudah.' },
  {
    icon: 'lightning-bolt',
    title: 'Bayar Tagihan & Beli Pulsa',
    description: 'Bayar PLN, PDAM, BPJS, beli pulsa & paket data dari satu aplikasi.',
  },
  {
    icon: 'history',
    title: 'Riwayat Transaksi',
    description: 'Pantau semua mutasi saldo dan transaksi pembayaran Anda.',
  },
];

/** What the wallet can do, and the way to it. */
export const MurvexInfoSheet = ({ visible, onClose }: Props) => (
  <Sheet visible={visible} onClose={onClose} label="Murvex" style={styles.sheet}>
    <Introduction onClose={onClose} />
  </Sheet>
);

/**
 * A component of its own because its unmounting is the signal to navigate. In `MurvexInfoSheet`,
 * which stays mounted while the sheet is closed, the same effect would not run its cleanup on
 * closing.
 */
function Introduction({ onClose }: Pick<Props, 'onClose'>) {
  const navigation = useStack();
  // A ref, not state: the cleanup was created in an earlier render and would see an old state
  // value, but it reads the ref as it is at the end. Each opening mounts the content anew and
  // starts with false.
  const opensWallet = useRef(false);

  // The sheet drops its content when it has slid out: the wallet never opens behind it.
  useEffect(
    () => () => {
      // The cleanup also runs if `navigation` changes, but without a press on the button the flag
      // is false and nothing happens.
      if (opensWallet.current) navigation.navigate('Murvex');
    },
    [navigation],
  );

  function openWallet() {
    // Set before `onClose`, so that the note is there however soon the content is dropped.
    opensWallet.current = true;
    onClose();
  }

  // The button at the end calls `onClose` directly and leaves the flag alone, so it returns to the
  // page beneath. Both buttons lie inside the scrolling part and may need scrolling to on a low
  // screen.
  return (
    <>
      <View style={styles.handle} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <LinearGradient colors={['#1a237e', '#3949ab']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.hero}>
          <View style={styles.logoCircle}>
            <Image source={require('@/assets/image/murvex.png')} style={styles.logo} />
          </View>
          <Text role="heading" style={styles.name}>
            Murvex
          </Text>
          <Text style={styles.slogan}>Dompet Digital Karyawan Tarvo Group</Text>
        </LinearGradient>
        <Text style={styles.introduction}>
          Murvex adalah dompet digital eksklusif untuk karyawan Tarvo Group. Lakukan transaksi keuangan harian Anda
          dengan cepat, aman, dan terintegrasi langsung dalam aplikasi Tarvo Team.
        </Text>
        <Text role="heading" aria-level={2} style={styles.heading}>
          Fitur Utama
        </Text>
        {features.map(({ icon, title, description }) => (
          <View key={title} style={styles.feature}>
            <View style={styles.featureCircle}>
              <Icon name={icon} size={22} color="#3949ab" />
            </View>
            <View style={styles.texts}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.description}>{description}</Text>
            </View>
          </View>
        ))}
        <Pressable role="button" onPress={openWallet} style={({ pressed }) => [styles.open, pressed && styles.pressed]}>
          <Icon name="wallet" size={20} color="#FFFFFF" />
          <Text style={styles.openText}>Buka Murvex</Text>
        </Pressable>
        <Pressable role="button" onPress={onClose} style={({ pressed }) => [styles.close, pressed && styles.pressed]}>
          <Text style={styles.closeText}>Tutup</Text>
        </Pressable>
      </ScrollView>
    </>
  );
}

/**
 * The sheet grows with its content up to 88% of the height, and beyond that the content scrolls.
 * The buttons have a minimum height instead of a fixed one, so that larger text can stretch them.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: '88%' },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginVertical: 10,
    borderRadius: 2,
    backgroundColor: '#E0E0E0',
  },
  content: { paddingHorizontal: 20, paddingBottom: 12 },
  hero: { alignItems: 'center', padding: 20, borderRadius: 16 },
  logoCircle: {
    width: 72,
    height: 72,
    marginBottom: 8,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
  },
  logo: { width: 48, height: 48 },
  name: { fontSize: 22, fontWeight: '700', color: '#FFFFFF' },
  slogan: { textAlign: 'center', fontSize: 13, color: 'rgba(255, 255, 255, 0.9)' },
  introduction: { marginTop: 16, fontSize: 14, lineHeight: 22, color: '#616161' },
  heading: { marginTop: 16, marginBottom: 12, fontSize: 16, fontWeight: '700', color: greys.title },
  feature: { flexDirection: 'row', gap: 12, marginBottom: 14 },
  featureCircle: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#E8EAF6',
  },
  texts: { flex: 1 },
  title: { fontSize: 14, fontWeight: '600', color: greys.title },
  description: { fontSize: 13, lineHeight: 19, color: greys.label },
  open: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 52,
    marginTop: 4,
    borderRadius: 16,
    backgroundColor: '#3949ab',
  },
  openText: { fontSize: 16, fontWeight: '700', color: '#FFFFFF' },
  close: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  closeText: { fontSize: 15, fontWeight: '600', color: '#616161' },
  pressed: { opacity: 0.7 },
});
