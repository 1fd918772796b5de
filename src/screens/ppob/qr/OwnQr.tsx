/*
 * Shows the employee's number as a QR code whose content follows the amount while it is typed. The
 * amount lives only in this component: `toMurvexQr` writes it into the code and `isAmountAsked`
 * picks the hint, so both agree that an empty text or "0" asks for nothing in particular. Without
 * a number, a notice takes the place of the code.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { Button, Overlay, PriceField, ScrollView, Text } from '@/components/kit';
import { useApp } from '@/context';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import AppExt from '@/utils/rupiah';
import { look } from '../look';
import { isAmountAsked, toMurvexQr } from './murvexQr';

/**
 * The parent owns `visible`, so `onClose` has to turn it off; nothing in here hides the overlay by
 * itself.
 */
type Props = { visible: boolean; onClose: () => void };

/** The code by which colleagues pay the employee, with the amount that is typed here. */
export function OwnQr({ visible, onClose }: Props) {
  const nrp = useApp(({ userData }) => userData.nrp);
  const nama = useApp(({ userData }) => userData.nama);
  const [amount, setAmount] = useState('');

  // The overlay, its backdrop and the button all close through here. The component stays mounted
  // while it is hidden, so without the reset the last amount would be in the code when it is
  // opened again.
  function close() {
    setAmount('');
    onClose();
  }

  return (
    <Overlay visible={visible} label="QR Saya" onClose={close} onBackdropPress={close} style={styles.card}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          QR Saya
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {nama || 'Saya'}
        </Text>
        <Text style={styles.nrp}>NRP: {nrp || '-'}</Text>
        <View style={styles.wide}>
          <PriceField price={amount} onChange={setAmount} placeholder="Minta nominal (opsional)" />
        </View>
        {nrp ? (
          <View accessible role="img" aria-label="Kode QR" style={styles.code}>
            <QRCode value={toMurvexQr(nrp, amount)} size={220} />
          </View>
        ) : (
          <Text style={styles.noCode}>NRP tidak tersedia</Text>
        )}
        <Text style={styles.hint}>
          {isAmountAsked(amount)
            ? `Tunjukkan QR ini untuk meminta pembayaran ${AppExt.toRupiah(amount, 'Rp')}`
            : 'Tunjukkan QR ini agar rekan kerja dapat memindainya'}
        </Text>
        <View style={styles.wide}>
          <Button label="Tutup" onPress={close} backgroundColor={look.accent} />
        </View>
      </ScrollView>
    </Overlay>
  );
}

/**
 * The padding of `code` belongs to the size of 220 given above: with 21 modules each is about 10.5
 * wide, and four make 42. A larger code needs a wider margin, too. Both together take 304 of the
 * card's 360 at most.
 */
const styles = StyleSheet.create({
  card: { width: '95%', maxWidth: 360, maxHeight: '94%', borderRadius: 20, backgroundColor: colors.white },
  content: { alignItems: 'center', paddingVertical: 20 },
  title: { fontSize: 18, fontWeight: '700', color: greys.title },
  name: { marginTop: 8, paddingHorizontal: 20, fontSize: 15, fontWeight: '600', color: greys.title },
  nrp: { marginBottom: 16, fontSize: 13, color: greys.muted },
  wide: { alignSelf: 'stretch', paddingHorizontal: 20 },
  /** Scanners need a white margin of four modules, of which the code has 21 or more in a row. */
  code: { padding: 42, backgroundColor: '#fff' },
  noCode: { paddingVertical: 80, fontSize: 15, color: greys.muted },
  hint: { marginBottom: 20, paddingHorizontal: 20, fontSize: 13, textAlign: 'center', color: greys.text },
});
