const path = require('node:path');

/** What packages bring for engines or languages that the app never meets. */
const lighter = {
  // qs falls back to lists where there is no WeakMap.
  'side-channel': require.resolve('./sideChannel'),
  // i18n-js takes only English from the plural rules of every language.
  'make-plural': require.resolve('./englishPlurals'),
};

const measureElement = require.resolve('./measureElement');
const onlySource = require.resolve('./onlySource');

/** Every `onLayout` of the browser's React Native passes through this module. */
const layoutModule = path.join('react-native-web', 'dist', 'modules', 'useElementLayout');

function findLighter(importer, name) {
  if (name.endsWith('/UIManager') && importer.includes(layoutModule)) return measureElement;
  if (name.endsWith('/useSourceSelection')) return onlySource;
  return Object.hasOwn(lighter, name) ? lighter[name] : undefined;
}

/** Bundles a few lines in place of packages that are mostly dead weight. */
exports.withLightPackages = (config) => {
  config.resolver.resolveRequest = (context, name, platform) => {
    const filePath = findLighter(context.originModulePath, name);
    return filePath ? { type: 'sourceFile', filePath } : context.resolveRequest(context, name, platform);
  };
  return config;
};

/** The files that stand in for others in a browser's bundle. */
exports.webStandIns = [...Object.values(lighter), measureElement, onlySource];
