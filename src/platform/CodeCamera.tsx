import { type BarcodeScanningResult, type BarcodeType, CameraView } from 'expo-camera';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { prepareCodeReader } from './prepareCodeReader';

type Props = {
  /** Gets the text of a code again and again for as long as it stays in view. */
  onRead: (text: string) => unknown;
  /** There is no camera, or another application holds it. */
  onFailure?: () => void;
};

const settings: { barcodeTypes: BarcodeType[] } = {
  barcodeTypes: ['qr', 'aztec', 'datamatrix', 'pdf417', 'code128', 'code39', 'code93', 'ean13', 'ean8', 'upc_a'],
};

prepareCodeReader();

/** The picture of the back camera, across the whole parent. The permission has been given. */
export function CodeCamera({ onRead, onFailure }: Props) {
  // The browser's reader keeps the handler that it gets first.
  const newest = useRef(onRead);
  useEffect(() => {
    newest.current = onRead;
  });
  // Android's `data` is for the eye: of links and telephone numbers it leaves parts out.
  const read = useCallback(({ data, raw = data }: BarcodeScanningResult) => newest.current(raw), []);
  return (
    <CameraView
      facing="back"
      barcodeScannerSettings={settings}
      onBarcodeScanned={read}
      onMountError={onFailure}
      style={StyleSheet.absoluteFill}
    />
  );
}
