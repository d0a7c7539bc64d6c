const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const NAME = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

/** From Android 16 on, a tablet or an unfolded phone would turn the app all the same, for which it has no layout. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const others = (application.property ?? []).filter(({ $ }) => $['android:name'] !== NAME);
    application.property = [...others, { $: { 'android:name': NAME, 'android:value': 'true' } }];
    return mod;
  });
