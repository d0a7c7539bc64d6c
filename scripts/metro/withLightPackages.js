/** What packages bring for engines or languages that the app never meets. */
const lighter = {
  // qs falls back to lists where there is no WeakMap.
  'side-channel': require.resolve('./sideChannel'),
  // i18n-js takes only English from the plural rules of every language.
  'make-plural': require.resolve('./englishPlurals'),
};

/** Bundles a few lines in place of packages that are mostly dead weight. */
exports.withLightPackages = (config) => {
  config.resolver.resolveRequest = (context, name, platform) =>
    Object.hasOwn(lighter, name)
      ? { type: 'sourceFile', filePath: lighter[name] }
      : context.resolveRequest(context, name, platform);
  return config;
};
