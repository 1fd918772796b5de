import { Image } from 'expo-image';
import { Networking } from 'react-native';
import { describeFailure } from '@/utils/failure';
import type { Traces } from './types';
import { sweepWebStorage } from './WebSweeper.android';

/** Loaded at first use: the module is missing in Expo's own client, where the rest of the application still runs. */
const fileSystem = () => (require('react-native-blob-util') as typeof import('react-native-blob-util')).default.fs;

async function removeFiles(folder: 'CacheDir' | 'SDCardDir', isTrace: (name: string) => boolean) {
  const { dirs, ls, unlink } = fileSystem();
  const names = await ls(dirs[folder]);
  await Promise.all(names.filter(isTrace).map((name) => unlink(`${dirs[folder]}/${name}`)));
}

/** The application's own sounds and fonts, and what the web view and `Image` hold open: those have functions to clear it. */
const isInUse = (name: string) =>
  /^(ExponentAsset-.*|WebView|org\.chromium\.android_webview|image_manager_disk_cache)$/.test(name);

const steps = {
  /** Those of the requests and of the web view: they share them. */
  cookies: () => new Promise((resolve) => Networking.clearCookies(resolve)),
  /** PDFs, chosen photos and documents, servers' replies. The system takes such files too when room runs short. */
  files: () => removeFiles('CacheDir', (name) => !isInUse(name)),
  /** What the camera has taken for a page in the web view, under the package's names. */
  'photos of pages': () => removeFiles('SDCardDir', (name) => /^(image|video)-/.test(name)),
  images: () => Image.clearDiskCache(),
  'storage of pages': sweepWebStorage,
};

export const traces: Traces = {
  remove() {
    for (const [what, step] of Object.entries(steps))
      (async () => step())().catch((failure) => console.log(`Failed to remove ${what}:`, describeFailure(failure)));
  },
};
