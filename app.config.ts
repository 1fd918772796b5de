import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';

const version = '11.6.0';

const sounds = ['pembayaran_berhasil', 'top_up_berhasil', 'transfer_berhasil'];

// The fonts of `src/platform/fonts.ts`, under the same names.
const weights = { Light: 300, Regular: 400, Medium: 500, SemiBold: 600, Bold: 700 };
const poppins = Object.entries(weights).map(([name, weight]) => ({
  fontFamily: `Poppins-${name}`,
  fontDefinitions: [{ path: `@expo-google-fonts/poppins/${weight}${name}/Poppins_${weight}${name}.ttf`, weight }],
}));
const glyphs = {
  'material-community': 'MaterialCommunityIcons',
  material: 'MaterialIcons',
  ionicons: 'Ionicons',
  feather: 'Feather',
};
const lettering = {
  monserrat: 'montserrat/400Regular/Montserrat_400Regular',
  'DancingScript-Regular': 'dancing-script/400Regular/DancingScript_400Regular',
  'DancingScript-Bold': 'dancing-script/700Bold/DancingScript_700Bold',
};
const fonts = [
  { fontFamily: 'Poppins', fontDefinitions: poppins.flatMap((face) => face.fontDefinitions) },
  ...poppins,
  ...Object.entries(lettering).map(([fontFamily, file]) => ({
    fontFamily,
    fontDefinitions: [{ path: `@expo-google-fonts/${file}.ttf`, weight: 400 }],
  })),
  ...Object.entries(glyphs).map(([fontFamily, file]) => ({
    fontFamily,
    fontDefinitions: [
      { path: `@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/${file}.ttf`, weight: 400 },
    ],
  })),
];

const config: ExpoConfig = {
  name: 'Tarvo Team',
  slug: 'tarvo-team',
  version,
  platforms: ['android', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'light', // the pages are: on a phone in dark mode, black texts would turn white on them
  icon: './src/assets/image/icon.png',
  android: {
    package: 'com.tarvo.team',
    // 11.6.0 is 110600. Phones take no update with a lower one than they have.
    versionCode: version.split('.').reduce((code, part) => code * 100 + Number(part), 0),
    allowBackup: false, // restored on another phone, the sign-in would go on there
    adaptiveIcon: { foregroundImage: './src/assets/image/icon-foreground.png', backgroundColor: '#E42E2B' },
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'], // only the development tools draw over others
    // Push messaging needs the deployment's own; everything else builds and runs without.
    googleServicesFile: existsSync('google-services.json') ? './google-services.json' : undefined,
  },
  web: { favicon: './src/assets/image/logo.png' },
  plugins: [
    ['expo-font', { android: { fonts } }],
    'expo-sharing',
    ['expo-audio', { microphonePermission: false, recordAudioAndroid: false, enableBackgroundPlayback: false }],
    ['expo-camera', { recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false }],
    [
      'expo-notifications',
      {
        icon: './src/assets/image/icon-notification.png',
        color: '#E42E2B',
        sounds: sounds.map((name) => `./src/assets/sound/${name}.wav`),
      },
    ],
    ['expo-splash-screen', { image: './src/assets/image/logo.png', imageWidth: 120, backgroundColor: '#1b1411' }],
    // The sites' own networks speak plain HTTP.
    ['expo-build-properties', { android: { usesCleartextTraffic: true } }],
    './tools/android/withOwnAndroid.ts',
  ],
};

export default config;
