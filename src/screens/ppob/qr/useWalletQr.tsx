/*
 * Gives a page the two sides of paying by code: `scan` asks for the camera and opens the scanner,
 * `showOwn` shows the employee's own code. One state names the open layer, so the two exclude each
 * other. A code that is read closes the scanner and leads to the transfer page, unless it is
 * foreign or the employee's own, which raises an alert. The page has to render `layers`, or
 * neither layer appears.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CodeScanner, ensureCameraPermission, Overlay, promptOpenCameraSettings } from '@/components/kit';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { parseMurvexQr } from './murvexQr';
import { OwnQr } from './OwnQr';

/** Colleagues ask each other for money by a code, and pay by scanning it. `layers` lie over the whole page. */
export function useWalletQr() {
  const { navigate, isFocused } = useStack();
  const [open, setOpen] = useState<'scanner' | 'own'>();
  /** Taps and reads come faster than the page is drawn anew: each question has one answer, each opened scanner one code. */
  const step = useRef<'asking' | 'reading'>(undefined);

  async function scan() {
    if (step.current) return;
    step.current = 'asking';
    // The step is cleared even if the request fails, or `scan` would ignore later taps.
    const answer = await ensureCameraPermission('Murvex perlu mengakses kamera untuk memindai QR.').finally(() => {
      step.current = undefined;
    });
    // The answer can come after the page was left, and must then open nothing over another one.
    if (!isFocused()) return;
    if (answer === 'blocked') promptOpenCameraSettings('Aktifkan izin kamera di Pengaturan untuk memindai QR Murvex.');
    else if (answer === 'denied') alert('Izin Kamera', 'Izin kamera diperlukan untuk memindai QR Murvex.');
    else {
      // Set before the scanner opens, because `onReadCode` drops whatever comes in another step.
      step.current = 'reading';
      setOpen('scanner');
    }
  }

  function close() {
    step.current = undefined;
    setOpen(undefined);
  }

  function showOwn() {
    close();
    setOpen('own');
  }

  function onReadCode(text: string) {
    if (!text || step.current !== 'reading') return;
    // Leaves the step "reading" at once, so a second report of the same code can't navigate twice.
    close();
    const code = parseMurvexQr(text);
    if (!code) alert('QR Tidak Valid', 'QR code ini bukan QR Murvex.');
    else if (code.nrp === String(appStore.getState().userData.nrp))
      alert('Tidak Bisa', 'Tidak bisa transfer ke diri sendiri.');
    else navigate('PPOBTransfer', { scannedNrp: code.nrp, scannedAmount: code.amount });
  }

  const layers = (
    <>
      <Overlay
        visible={open === 'scanner'}
        label="Scan QR Murvex"
        onClose={close}
        slides
        style={StyleSheet.absoluteFill}
      >
        <CodeScanner
          title="Scan QR Murvex"
          hint="Arahkan kamera ke QR Murvex rekan kerja"
          isAllowed
          noCamera="Tidak dapat mengakses kamera."
          otherWay={{ icon: 'qrcode', label: 'Tampilkan QR Saya', onPress: showOwn }}
          onRead={onReadCode}
          onClose={close}
        />
      </Overlay>
      <OwnQr visible={open === 'own'} onClose={close} />
    </>
  );
  return { scan, showOwn, layers };
}
