const { readdirSync } = require('node:fs');
const { join, parse } = require('node:path');
const { AndroidConfig, withAndroidManifest, withPlugins } = require('expo/config-plugins');
const { capitalize } = require('es-toolkit/string/capitalize');

const ASSETS = 'src/assets/app';

// The library's plugin, step by step: whole, it also writes into node_modules whenever the config is read.
const step = (name) => require(`expo-alternate-app-icons/plugin/build/${name}`);
const { withAdaptiveIconsGenerator } = step('android/withAdaptiveIconsGenerator');
const { withAndroidManifestUpdate } = step('android/withAndroidManifestUpdate');
const { withAlternateAppIconsGenerator } = step('ios/withAlternateAppIconsGenerator');
const { withXcodeProjectUpdate } = step('ios/withXcodeProjectUpdate');

/** Each icon's launcher entry takes the place of the main activity, so it must answer the app's own links too. */
const withSchemesOnAliases = (config) =>
  withAndroidManifest(config, (mod) => {
    const schemes = {
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      category: ['DEFAULT', 'BROWSABLE'].map((name) => ({
        $: { 'android:name': `android.intent.category.${name}` },
      })),
      data: AndroidConfig.Scheme.getScheme(config).map((scheme) => ({ $: { 'android:scheme': scheme } })),
    };
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    for (const alias of application['activity-alias'] ?? []) alias['intent-filter'].push(schemes);
    return mod;
  });

/** Puts every picture of the folder into both native projects as an alternative launcher icon. */
module.exports = (config) => {
  const icons = readdirSync(join(__dirname, '../..', ASSETS, 'alternatives')).map((file) => {
    const { name } = parse(file);
    return {
      name: capitalize(name),
      ios: join(ASSETS, 'alternatives', file),
      android: {
        foregroundImage: join(ASSETS, 'layers', name, 'foreground.png'),
        backgroundImage: join(ASSETS, 'layers', name, 'background.png'),
      },
    };
  });
  const names = icons.map(({ name }) => name);

  return withPlugins(config, [
    // Changes to a file run in the reverse of this order, so this one finds the aliases in place.
    withSchemesOnAliases,
    [withAndroidManifestUpdate, names],
    [withAdaptiveIconsGenerator, icons],
    [withAlternateAppIconsGenerator, icons],
    [withXcodeProjectUpdate, names],
  ]);
};
