import { copyFile, mkdir } from 'node:fs/promises';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withDangerousMod,
} from 'expo/config-plugins';

const { getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest;

/** A new activity never hears of a screenshot, so this one outlives these too. A keyboard or scanner is `navigation`. */
const withSteadyActivity: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: activity } = getMainActivityOrThrow(mod.modResults);
    const changes = new Set(activity['android:configChanges']?.split('|'));
    for (const change of ['fontScale', 'locale', 'navigation']) changes.add(change);
    activity['android:configChanges'] = [...changes].join('|');
    return mod;
  });

/** `allowBackup` doesn't keep Android 12 and newer from copying everything, the sign-in too, to a new phone. */
const withoutTransfer: ConfigPlugin = (config) =>
  withDangerousMod(
    withAndroidManifest(config, (mod) => {
      getMainApplicationOrThrow(mod.modResults).$['android:dataExtractionRules'] = '@xml/data_extraction_rules';
      return mod;
    }),
    [
      'android',
      async (mod) => {
        const { projectRoot, platformProjectRoot } = mod.modRequest;
        const folder = `${platformProjectRoot}/app/src/main/res/xml`;
        await mkdir(folder, { recursive: true });
        await copyFile(`${projectRoot}/tools/android/data_extraction_rules.xml`, `${folder}/data_extraction_rules.xml`);
        return mod;
      },
    ],
  );

const withOwnSigning: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (mod) => {
    const signing = "apply from: '../../tools/android/signing.gradle'\n";
    // Everybody has the template's debug key. Where none is named, Android's tools make one for each computer.
    const gradle = mod.modResults.contents.replace(/^ *storeFile file\('debug\.keystore'\)\n/m, '');
    mod.modResults.contents = gradle.includes(signing) ? gradle : `${gradle}\n${signing}`;
    return mod;
  });

const withOwnAndroid: ConfigPlugin = (config) => withOwnSigning(withoutTransfer(withSteadyActivity(config)));

export default withOwnAndroid;
