import { copyFile, mkdir } from 'node:fs/promises';
import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withDangerousMod,
  withMainApplication,
} from 'expo/config-plugins';

const { getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest;

/** Copies a file from here into a folder of the application. */
const withFile: ConfigPlugin<{ name: string; folder: string }> = (config, { name, folder }) =>
  withDangerousMod(config, [
    'android',
    async (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const target = `${platformProjectRoot}/app/src/main/${folder}`;
      await mkdir(target, { recursive: true });
      await copyFile(`${projectRoot}/tools/android/${name}`, `${target}/${name}`);
      return mod;
    },
  ]);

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
  withFile(
    withAndroidManifest(config, (mod) => {
      getMainApplicationOrThrow(mod.modResults).$['android:dataExtractionRules'] = '@xml/data_extraction_rules';
      return mod;
    }),
    { name: 'data_extraction_rules.xml', folder: 'res/xml' },
  );

/** React Native sets up its clients by it, so it is named before the first request. */
const withSteadyHttp: ConfigPlugin = (config) =>
  withFile(
    withMainApplication(config, (mod) => {
      const imports = ['com.facebook.react.modules.network.NetworkingModule', 'com.tarvo.http.SteadyHttp'];
      mod.modResults.contents = CodeGenerator.mergeContents({
        src: AndroidConfig.CodeMod.addImports(mod.modResults.contents, imports, false),
        newSrc: '    NetworkingModule.setCustomClientBuilder { SteadyHttp.setUp(it) }',
        tag: 'steady-http',
        anchor: /super\.onCreate\(\)/,
        offset: 1,
        comment: '    //',
      }).contents;
      return mod;
    }),
    { name: 'SteadyHttp.java', folder: 'java/com/tarvo/http' },
  );

const withOwnSigning: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (mod) => {
    const signing = "apply from: '../../tools/android/signing.gradle'\n";
    // Everybody has the template's debug key. Where none is named, Android's tools make one for each computer.
    const gradle = mod.modResults.contents.replace(/^ *storeFile file\('debug\.keystore'\)\n/m, '');
    mod.modResults.contents = gradle.includes(signing) ? gradle : `${gradle}\n${signing}`;
    return mod;
  });

const withOwnAndroid: ConfigPlugin = (config) =>
  withOwnSigning(withSteadyHttp(withoutTransfer(withSteadyActivity(config))));

export default withOwnAndroid;
