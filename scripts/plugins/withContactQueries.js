const { withAndroidManifest } = require('expo/config-plugins');

const SCHEMES = ['tel', 'mailto'];

/** From Android 11 on, an app learns whether a link can be opened only for the schemes that it lists. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const listed = JSON.stringify(manifest.queries ?? []);
    const intent = SCHEMES.filter((scheme) => !listed.includes(`"${scheme}"`)).map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    if (intent.length > 0) manifest.queries = [...(manifest.queries ?? []), { intent }];
    return mod;
  });
