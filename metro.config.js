const { createHash } = require('node:crypto');
const path = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { escapeRegExp } = require('es-toolkit/string/escapeRegExp');
const { ranWhole } = require('./scripts/metro/ranWhole');
const { withLightLayout } = require('./scripts/metro/withLightLayout');
const { withSmallFirstScript } = require('./scripts/metro/withSmallFirstScript');

const config = getDefaultConfig(__dirname);

// In a release build `x.release.ts` stands in for `x.ts`, so no sandbox code is even bundled.
if (process.env.APP_VARIANT === 'release') {
  config.resolver.sourceExts = ['release.ts', 'release.tsx', ...config.resolver.sourceExts];
  // Babel writes the settings into a browser's script, where the cache would keep those of an earlier release.
  const { extra } = getConfig(__dirname).exp;
  config.cacheVersion = createHash('sha1').update(JSON.stringify(extra)).digest('hex');
}

const notAppCode = ['sandbox', '.sandbox', 'e2e', 'dist', 'test-results'];
config.resolver.blockList = [
  ...[config.resolver.blockList ?? []].flat(),
  ...notAppCode.map((folder) => new RegExp(`^${escapeRegExp(path.join(__dirname, folder, path.sep))}`)),
];

// RxJS as it was written. What the packages offer to older engines is larger, and needs a library of its own.
config.resolver.unstable_conditionNames = [...(config.resolver.unstable_conditionNames ?? []), 'es2015'];

// Most modules run when they are first used, not when they are first imported: start-up does less work.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: { blockList: ranWhole(__dirname) } },
});

module.exports = withSmallFirstScript(withLightLayout(config));
