/*
 * Lets the snackbars, alerts and dialogs be raised by hand, and shows a few pieces that need no
 * trigger. Buttons inside the scrolling page set state, and the snackbars and the dialog that read
 * it are rendered beside that page, so they do not scroll with it. The alerts keep no state here:
 * they go through the platform's alert function, and the answer comes back by tell.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BlinkingText, Button, CustomDialog, EmptyListAbsensi, SkeletonPlaceholder } from '@/components/kit';
import { Snackbar } from '@/components/Snackbar';
import { type AlertButton, alert } from '@/platform/alerts';
import { colors } from '@/theme/colors';
import { Example, Examples } from './Example';
import { tell } from './tell';

/**
 * Long enough to try how the top snackbar wraps its text beside an action button.
 */
const longText =
  'Pendaftaran belum dapat diproses karena NRP sudah terdaftar di site lain. Hubungi admin site Anda, atau masuk dengan NRP dan kata sandi yang lama, lalu perbarui data diri di halaman profil.';

/**
 * The cancel button has no handler, so choosing it tells nothing. The caller supplies the second
 * button, plain or destructive.
 */
const ask = (answer: AlertButton) => alert('Lanjutkan?', 'Tagihan PLN Rp250.000', [{ text: 'Batal' }, answer]);

export function Feedback() {
  // One value serves both snackbars, so asking for one takes the other away.
  const [shown, setShown] = useState<'short' | 'long'>();
  // Undefined leaves the snackbar to its own default. Pressing "5 detik" shows nothing by itself:
  // it sets 5000 for the short snackbar, and nothing sets it back while the page is mounted.
  const [duration, setDuration] = useState<number>();
  // Holds the dialog's kind and, by being defined or not, its visibility. Closing therefore clears
  // the type in the same render that hides the dialog.
  const [dialog, setDialog] = useState<'success' | 'error'>();
  // Must clear the state, since the snackbars' visibility is derived from it. The long snackbar
  // uses this for its action as well as for hiding, so both tell the same word.
  const hide = () => {
    tell('hidden');
    setShown(undefined);
  };
  return (
    <>
      <Examples title="Feedback">
        <Example title="Snackbar">
          <Button label="Di bawah" onPress={() => setShown('short')} />
          <Button label="Di atas" onPress={() => setShown('long')} />
          <Button label="5 detik" onPress={() => setDuration(5000)} />
        </Example>
        <Example title="alert">
          <Button label="Bertanya" onPress={() => ask({ text: 'Bayar', onPress: () => tell('Bayar') })} />
          <Button
            label="Memperingatkan"
            onPress={() => ask({ text: 'Hapus', style: 'destructive', onPress: () => tell('Hapus') })}
          />
        </Example>
        <Example title="CustomDialog">
          <Button label="Berhasil" onPress={() => setDialog('success')} />
          <Button label="Gagal" onPress={() => setDialog('error')} />
        </Example>
        <Example title="BlinkingText">
          <BlinkingText text="!" label="Kerusakan" />
        </Example>
        <Example title="EmptyListAbsensi">
          <EmptyListAbsensi />
        </Example>
        <Example title="SkeletonPlaceholder">
          <View style={{ height: 280 }}>
            <SkeletonPlaceholder />
          </View>
        </Example>
      </Examples>
      <Snackbar message="NRP tidak boleh kosong" isVisible={shown === 'short'} duration={duration} onHide={hide} />
      <Snackbar
        message={longText}
        isVisible={shown === 'long'}
        position="top"
        actionText="Close"
        onActionPress={hide}
        onHide={hide}
        backgroundColor="black"
        actionTextColor={colors.goldenTangerine}
        containerStyle={{ marginHorizontal: 12 }}
      />
      <CustomDialog
        visible={dialog !== undefined}
        type={dialog}
        message="Pengajuan perjalanan dinas sudah terkirim dan menunggu persetujuan atasan."
        onClose={() => setDialog(undefined)}
      />
    </>
  );
}
