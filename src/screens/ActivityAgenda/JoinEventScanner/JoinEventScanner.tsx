/*
 * Scans an event's code with the camera, or takes it typed, and sends both down the same check-in
 * path. On opening it asks for the camera; the answer decides what the scanner shows, and typing
 * stays possible without it. While a check-in is running, a veil covers the scanner.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CodeScanner, ensureCameraPermission, promptOpenCameraSettings, Text } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { ManualCode } from './ManualCode';
import { useEventCheckIn } from './useEventCheckIn';

/** Reads the code at the entrance of an event, and checks the employee in. */
export function JoinEventScanner() {
  const { goBack } = useStack();
  // Undefined until the permission request is answered, which keeps "not asked yet" apart from a
  // refusal.
  const [isAllowed, setIsAllowed] = useState<boolean>();
  const [isTyping, setIsTyping] = useState(false);
  // Kept here and not in the overlay, so a typed code is still there when the overlay is closed
  // and opened again.
  const [code, setCode] = useState('');
  const { isProcessing, handleCheckIn } = useEventCheckIn(() => setIsTyping(false));

  // An empty reading is dropped before it can start a check-in.
  const onReadCode = (text: string) => text && handleCheckIn(text);
  const onSubmitManual = () => handleCheckIn(code);

  // Runs once, when the screen opens. A plain refusal just leaves the camera off; the hint about
  // the settings follows when the answer is 'blocked'.
  useEffect(() => {
    let isOpen = true;
    void ensureCameraPermission('Aplikasi perlu mengakses kamera untuk memindai QR event.').then((answer) => {
      // The employee may leave before answering; the settings prompt would then pop up over
      // another screen.
      if (!isOpen) return;
      setIsAllowed(answer === 'granted');
      if (answer === 'blocked') promptOpenCameraSettings('Aktifkan izin kamera di Pengaturan untuk memindai QR event.');
    });
    return () => {
      isOpen = false;
    };
  }, []);

  return (
    <View role="main" style={styles.page}>
      <CodeScanner
        title="Check-in Event"
        hint="Arahkan kamera ke QR code event untuk check-in"
        isAllowed={isAllowed}
        noCamera="Tidak dapat mengakses kamera. Kamu bisa input kode secara manual."
        otherWay={{ icon: 'keyboard-outline', label: 'Input Kode Manual', onPress: () => setIsTyping(true) }}
        onRead={onReadCode}
        onClose={goBack}
      />
      {isProcessing && (
        <View role="progressbar" aria-label="Memproses check-in..." style={styles.processing}>
          <ActivityIndicator aria-hidden size="large" color={colors.white} />
          <Text style={styles.processingText}>Memproses check-in...</Text>
        </View>
      )}
      <ManualCode
        visible={isTyping}
        code={code}
        onChangeCode={setCode}
        isProcessing={isProcessing}
        onSubmit={onSubmitManual}
        onClose={() => setIsTyping(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  processing: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  processingText: { fontSize: 15, fontWeight: '600', color: colors.white },
});
