/*
 * Shows a card that introduces the wallet and opens a sheet with the details when pressed. The
 * card holds the only state, whether the sheet is open; the sheet reports back through `onClose`
 * and takes care of the way to the wallet itself.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../kit/Icon';
import { Text } from '../Text';
import { MurvexInfoSheet } from './MurvexInfoSheet';

/** Introduces the wallet to those who don't know it yet. */
export function MurvexInfoBanner() {
  const [isOpen, setIsOpen] = useState(false);
  // The sheet stands beside the card and not in it, so it is outside the card's press area and
  // clipping. The gradient is the card's first child because later ones are drawn over it.
  return (
    <>
      <Pressable
        role="button"
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      >
        <LinearGradient
          colors={['#1a237e', '#3949ab', '#5c6bc0']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.head}>
          <View style={styles.circle}>
            <Image source={require('@/assets/image/murvex.png')} style={styles.logo} />
          </View>
          <Text style={styles.title}>Kenalan dengan Murvex</Text>
        </View>
        <Text numberOfLines={2} style={styles.description}>
          Dompet digital karyawan Tarvo. Transfer, top up, dan bayar tagihan dalam satu aplikasi.
        </Text>
        <View style={styles.call}>
          <Text style={styles.callText}>Pelajari</Text>
          <Icon name="chevron-right" size={18} color="#FFFFFF" />
        </View>
      </Pressable>
      <MurvexInfoSheet visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

/**
 * The hidden overflow cuts the gradient, which fills the whole card, to the rounded corners. The
 * circle's radius of 22 is half its side of 44.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginVertical: 8, padding: 16, borderRadius: 16, overflow: 'hidden' },
  pressed: { opacity: 0.85 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  circle: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  logo: { width: 30, height: 30 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: '700', color: '#FFFFFF' },
  description: { marginTop: 8, fontSize: 12, lineHeight: 18, color: '#FFFFFF' },
  call: { flexDirection: 'row', alignItems: 'center', marginTop: 6 },
  callText: { fontSize: 13, fontWeight: '600', color: '#FFFFFF' },
});
