import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { DownloadModal } from '@/components/download/DownloadModal';
import { useDownload } from '@/components/download/useDownload';
import { Button, PageContainer, TextInput } from '@/components/kit';
import { useKeyboardCompact } from '@/components/useKeyboardCompact';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { colors } from '@/theme/colors';
import { failureText } from '@/utils/failure';
import { Example } from './Example';
import { tell } from './tell';

/** A form's page, with its button at the foot. */
export function Downloads() {
  const { goBack } = useStack();
  const [reason, setReason] = useState('');
  const { downloadProgress, isDownloading, handleDownload, cancelDownload } = useDownload();
  const { isKeyboardVisible, animatedCtaStyle, safeAreaBgColor } = useKeyboardCompact({
    defaultBgColor: colors.white,
    keyboardBgColor: reason ? colors.primary : '#f7a19e',
  });
  const download = () => {
    handleDownload('https://documents.practice/e-ticket', 'E-Tiket Budi S/O Santoso.pdf').then(
      (path) => tell('saved', path),
      (failure) => alert('Gagal Mengunduh', failureText(failure)),
    );
  };
  return (
    <PageContainer
      title="Downloads"
      onBack={goBack}
      showSafeAreaBorder={false}
      safeAreaBackgroundColor={safeAreaBgColor}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.examples}>
        <Example title="useDownload, DownloadModal">
          <Button label="Unduh E-Tiket" onPress={download} />
          <DownloadModal visible={isDownloading} progress={downloadProgress} onClose={cancelDownload} />
        </Example>
        <Example title="useKeyboardCompact">
          <TextInput label="Alasan" value={reason} onChangeText={setReason} />
        </Example>
      </ScrollView>
      <Animated.View style={animatedCtaStyle}>
        <Button
          label="KIRIM"
          backgroundColor={colors.primary}
          disabled={!reason}
          compact={isKeyboardVisible}
          onPress={() => tell('KIRIM')}
        />
      </Animated.View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ examples: { gap: 20, padding: 16 } });
