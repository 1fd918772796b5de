import { prepareZXingModule } from 'barcode-detector/ponyfill';
import { Asset } from 'expo-asset';
import wasm from 'zxing-wasm/reader/zxing_reader.wasm';

/** Where a browser reads no codes by itself, it gets its reader from the application's own server, not from a stranger's. */
export function prepareCodeReader() {
  const { uri } = Asset.fromModule(wasm as unknown as number);
  prepareZXingModule({ overrides: { locateFile: () => uri } });
}
