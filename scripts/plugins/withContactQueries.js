const { withAndroidManifest } = require('expo/config-plugins');

const SCHEMES = ['tel', 'mailto'];

/** From Android 11 on, an app learns whether a link can be opened only for the schemes that it lists. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    // Into the template's own list, as a build may refuse a manifest with two.
    const [queries, ...others] = manifest.queries ?? [];
    const listed = JSON.stringify(manifest.queries ?? []);
    const missing = SCHEMES.filter((scheme) => !listed.includes(`"${scheme}"`)).map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [{ ...queries, intent: [...(queries?.intent ?? []), ...missing] }, ...others];
    return mod;
  });
