const { withAndroidManifest } = require('expo/config-plugins');

/** Asking for the camera permission would otherwise hide the app from phones without a camera. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const name = 'android.hardware.camera';
    manifest['uses-feature'] = [
      ...(manifest['uses-feature'] ?? []).filter((feature) => feature.$['android:name'] !== name),
      { $: { 'android:name': name, 'android:required': 'false' } },
    ];
    return mod;
  });
