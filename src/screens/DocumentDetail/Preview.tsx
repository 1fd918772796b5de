/*
 * Shows a document's PDF, a notice when its address is not a web address, or an error with a retry
 * once loading has failed. The failure flag is the only state: the viewer's error sets it and the
 * retry clears it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorData, Icon, Text } from '@/components/kit';
import { PdfView } from '@/platform/PdfView';
import type { SigningDocument } from '@/services/document';
import { greys } from '@/theme/greys';
import { describeFailure } from '@/utils/failure';
import { maskUrl } from '@/utils/maskSensitive';
import { isWebAddress } from '@/utils/webAddress';

/** What is to be signed. */
export function Preview({ document }: { document: SigningDocument }) {
  const { previewDocumentUrl: url, title } = document;
  const [hasFailed, setHasFailed] = useState(false);

  function fail(failure: unknown) {
    // The failure's text can contain the document's address, so it goes through maskUrl before it
    // reaches the log.
    console.error('PDF failed to load:', maskUrl(describeFailure(failure)));
    setHasFailed(true);
  }

  // While the error shows, the viewer is unmounted. Clearing the flag mounts a new one, and that
  // is what starts the load again.
  if (hasFailed) return <ErrorData message="PDF gagal dimuat" onRetry={() => setHasFailed(false)} />;
  if (!isWebAddress(url))
    return (
      <View style={styles.none}>
        <Icon name="file-pdf-box" size={72} color={greys.mark} />
        <Text style={styles.text}>PDF tidak tersedia</Text>
      </View>
    );
  return (
    <View style={styles.fill}>
      <PdfView
        url={url}
        title={title}
        onLoad={(pageCount) => console.log('PDF loaded, pages:', pageCount)}
        onPageChange={(page, pageCount) => console.log(`PDF page ${page} of ${pageCount}`)}
        onError={fail}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  none: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  text: { fontSize: 15, color: greys.label },
});
