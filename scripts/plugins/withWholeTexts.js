const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * From Android 15 on, a text view breaks its lines by what the letters cover. React Native makes room for how far they advance,
 * which can be less: then the last word would fall to a line that nobody sees.
 */
module.exports = (config) =>
  withAndroidStyles(config, (mod) => {
    mod.modResults = AndroidConfig.Styles.assignStylesValue(mod.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return mod;
  });
