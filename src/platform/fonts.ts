import { Asset } from 'expo-asset';

/** The weights of "Poppins", each also a font of its own; `app.config.ts` builds the same ones into the phone's application. */
const poppins = [
  ['Poppins-Light', 300, require('@expo-google-fonts/poppins/300Light/Poppins_300Light.ttf')],
  ['Poppins-Regular', 400, require('@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf')],
  ['Poppins-Medium', 500, require('@expo-google-fonts/poppins/500Medium/Poppins_500Medium.ttf')],
  ['Poppins-SemiBold', 600, require('@expo-google-fonts/poppins/600SemiBold/Poppins_600SemiBold.ttf')],
  ['Poppins-Bold', 700, require('@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf')],
] as const;

/** Of the lines under the company's logo. */
const lettering = [
  ['monserrat', require('@expo-google-fonts/montserrat/400Regular/Montserrat_400Regular.ttf')],
  ['DancingScript-Regular', require('@expo-google-fonts/dancing-script/400Regular/DancingScript_400Regular.ttf')],
  ['DancingScript-Bold', require('@expo-google-fonts/dancing-script/700Bold/DancingScript_700Bold.ttf')],
] as const;

const glyphs = [
  [
    'material-community',
    require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialCommunityIcons.ttf'),
  ],
  ['material', require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialIcons.ttf')],
  ['ionicons', require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Ionicons.ttf')],
  ['feather', require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Feather.ttf')],
] as const;

/** The browser fetches a face when a text first needs it. Until then it keeps the text's place free: no other font, no empty boxes. */
const face = (family: string, file: number, weight: number | string) =>
  `@font-face{font-family:"${family}";font-weight:${weight};font-display:block;src:url("${Asset.fromModule(file).uri}")}`;

const rules = [
  ...poppins.flatMap(([family, weight, file]) => [face('Poppins', file, weight), face(family, file, '1 1000')]),
  ...lettering.map(([family, file]) => face(family, file, '1 1000')),
  ...glyphs.map(([family, file]) => face(family, file, 400)),
];
const id = 'expo-generated-fonts'; // where the icon sets look whether their font is there
document.head.append(Object.assign(document.createElement('style'), { id, textContent: rules.join('') }));
