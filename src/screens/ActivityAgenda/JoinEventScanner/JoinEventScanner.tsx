import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { CloseButton, FocusedStatusBar, Icon, Text } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { CodeCamera } from '@/platform/CodeCamera';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { AimingFrame } from './AimingFrame';
import { ensureCameraPermission, promptOpenCameraSettings } from './cameraPermission';
import { ManualCode } from './ManualCode';
import { useEventCheckIn } from './useEventCheckIn';

/** Reads the code at the entrance of an event, and checks the employee in. */
export function JoinEventScanner() {
  const { goBack } = useStack();
  /** Nothing until the user has answered. */
  const [hasCamera, setHasCamera] = useState<boolean>();
  const [isTyping, setIsTyping] = useState(false);
  const [code, setCode] = useState('');
  const { isProcessing, handleCheckIn } = useEventCheckIn(() => setIsTyping(false));

  const onReadCode = (text: string) => text && handleCheckIn(text);
  const onSubmitManual = () => handleCheckIn(code);

  useEffect(() => {
    let isOpen = true;
    void ensureCameraPermission().then((answer) => {
      if (!isOpen) return;
      setHasCamera(answer === 'granted');
      if (answer === 'blocked') promptOpenCameraSettings();
    });
    return () => {
      isOpen = false;
    };
  }, []);

  return (
    <View role="main" style={styles.page}>
      <FocusedStatusBar style="light" />
      {hasCamera && <CodeCamera onRead={onReadCode} onFailure={() => setHasCamera(false)} />}
      {hasCamera === false && (
        <View style={styles.noCamera}>
          <Icon name="camera-off" size={48} color={greys.mark} />
          <Text style={styles.noCameraText}>Tidak dapat mengakses kamera. Kamu bisa input kode secara manual.</Text>
        </View>
      )}
      <AimingFrame />
      <View style={styles.header}>
        <CloseButton onPress={goBack} color={colors.white} backgroundColor="rgba(255, 255, 255, 0.2)" />
        <Text role="heading" style={styles.title}>
          Check-in Event
        </Text>
        <View style={styles.balance} />
      </View>
      <View style={styles.foot}>
        <Text style={styles.hint}>Arahkan kamera ke QR code event untuk check-in</Text>
        <Pressable
          role="button"
          onPress={() => setIsTyping(true)}
          style={({ pressed }) => [styles.manual, pressed && styles.pressed]}
        >
          <Icon name="keyboard-outline" size={20} color={greys.title} />
          <Text style={styles.manualText}>Input Kode Manual</Text>
        </Pressable>
      </View>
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
  page: { flex: 1, backgroundColor: '#000' },
  noCamera: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 70,
    backgroundColor: '#1F2937',
  },
  noCameraText: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: greys.line },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 50,
    paddingBottom: 14,
    paddingHorizontal: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  pressed: { opacity: 0.7 },
  title: { flex: 1, fontSize: 17, fontWeight: '600', textAlign: 'center', color: colors.white },
  /** As wide as the button on the other side. */
  balance: { width: 36 },
  foot: { position: 'absolute', bottom: 40, left: 20, right: 20, alignItems: 'center', gap: 16 },
  hint: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 18,
    overflow: 'hidden',
    fontSize: 13,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  manual: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 50,
    paddingHorizontal: 22,
    borderRadius: 25,
    backgroundColor: colors.white,
  },
  manualText: { fontSize: 15, fontWeight: '600', color: greys.title },
  processing: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  processingText: { fontSize: 15, fontWeight: '600', color: colors.white },
});
