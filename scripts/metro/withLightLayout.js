const path = require('node:path');

const measureElement = require.resolve('./measureElement');

/** Every `onLayout` of the browser's React Native passes through this module. */
const layoutModule = path.join('react-native-web', 'dist', 'modules', 'useElementLayout');

/** Has the browser's React Native measure no more of the page than a phone's does. */
exports.withLightLayout = (config) => {
  config.resolver.resolveRequest = (context, name, platform) =>
    name.endsWith('/UIManager') && context.originModulePath.includes(layoutModule)
      ? { type: 'sourceFile', filePath: measureElement }
      : context.resolveRequest(context, name, platform);
  return config;
};
