/*
 * Shows one PDF in an overlay that is visible exactly while `file` is set. The caller owns that
 * record, and closing only asks for it to be cleared. A failure of the PDF view is turned into a
 * text, then either closes the overlay or leaves it without the document, and ends in an alert.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '@/components/kit/CloseButton';
import { Overlay } from '@/components/Overlay';
import { alert } from '@/platform/alerts';
import { PdfView } from '@/platform/PdfView';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';
import { explainPdfFailure } from './pdfFailure';

export type PdfFile = { title: string; url: string };

type Props = {
  /** Another record for each opening. */
  file?: PdfFile;
  onClose: () => void;
  /** Behind the alert that tells of a failure. Otherwise it closes before. */
  staysAfterFailure?: boolean;
};

/** A PDF over the whole screen, for as long as there is one. */
export function PdfPreview({ file, onClose, staysAfterFailure }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  // The record that failed, not a flag: another record differs from it, so the next opening needs
  // no reset.
  const [failed, setFailed] = useState<PdfFile>();
  // The record of the latest render, which `fail` can read even when it was created in an earlier
  // one.
  const open = useRef(file);
  useEffect(() => {
    open.current = file;
  }, [file]);

  function fail(failure: unknown) {
    // Once closed, the ref holds undefined while this closure still has its old file, so a late
    // error raises no alert.
    if (open.current !== file) return; // it is closing
    const [kind, text] = explainPdfFailure(failure);
    console.error(kind, text);
    // This takes the PDF view away and leaves the bar with its close button.
    if (staysAfterFailure) setFailed(file);
    else onClose();
    alert('Terjadi Error', text);
  }

  return (
    <Overlay
      visible={Boolean(file)}
      label={file?.title || 'Dokumen'}
      onClose={onClose}
      slides
      style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}
    >
      <View style={styles.bar}>
        <CloseButton onPress={onClose} color={tailwindColors.red700} backgroundColor={tailwindColors.red50} />
      </View>
      {file && file !== failed && (
        <PdfView
          {...file}
          onLoad={(pageCount) => console.log('Number of pages:', pageCount)}
          onPageChange={(page) => console.log('Current page:', page)}
          onPressLink={(url) => console.log('Link pressed:', url)}
          onError={fail}
        />
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  bar: { flexDirection: 'row', paddingVertical: 10, paddingHorizontal: 16 },
});
