const path = require('node:path');

const measureElement = require.resolve('./measureElement');
const onlySource = require.resolve('./onlySource');

/** Every `onLayout` of the browser's React Native passes through this module. */
const layoutModule = path.join('react-native-web', 'dist', 'modules', 'useElementLayout');

function findLighter(importer, name) {
  if (name.endsWith('/UIManager') && importer.includes(layoutModule)) return measureElement;
  if (name.endsWith('/useSourceSelection')) return onlySource;
}

/** Bundles a few lines in place of modules that measure a browser's page more than the app needs. */
exports.withLightPackages = (config) => {
  config.resolver.resolveRequest = (context, name, platform) => {
    const filePath = findLighter(context.originModulePath, name);
    return filePath ? { type: 'sourceFile', filePath } : context.resolveRequest(context, name, platform);
  };
  return config;
};

/** The files that stand in for others in a browser's bundle. */
exports.webStandIns = [measureElement, onlySource];
