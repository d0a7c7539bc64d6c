const path = require('node:path');
const { launchModules } = require('./launchModules');

const importLater = require.resolve('./importLater');
const measureElement = require.resolve('./measureElement');

/** Has the bundler treat every `import()` of `files` as a plain import. They still run only on first use. */
function bundleWithImporters(graph, files) {
  for (const { dependencies } of graph.dependencies.values()) {
    for (const [key, dependency] of dependencies) {
      if (!files.includes(dependency.absolutePath)) continue;
      const data = { ...dependency.data, data: { ...dependency.data.data, asyncType: null } };
      dependencies.set(key, { ...dependency, data });
    }
  }
}

const isSharedChunk = ({ type, filename }) => type === 'js' && filename.includes('/__common-');

/** An upgrade can rename what the bundler looks for, and the app would only grow and slow down. */
function expectMatches(graph, artifacts, launchFiles) {
  const lost = [measureElement, importLater, ...launchFiles].filter((file) => !graph.dependencies.has(file));
  if (!artifacts.some(isSharedChunk)) lost.push('the shared chunk');
  if (lost.length > 0) throw new Error(`scripts/metro no longer finds a place for:\n${lost.join('\n')}`);
}

/** Leaves only the address of the shared chunk in the page. */
function deferSharedChunk(artifact) {
  if (!isSharedChunk(artifact)) return artifact;
  const filename = artifact.filename.replace('/__common-', '/shared-');
  return [
    { ...artifact, source: `globalThis.__SHARED_CHUNK__=${JSON.stringify(`/${filename}`)};` },
    { ...artifact, filename, metadata: { ...artifact.metadata, isAsync: true } },
  ];
}

/**
 * Chromium compiles a function when it is first called, unless a script's first line asks for all of them: then it
 * does so on another thread while the script loads. That suits screens that are loaded ahead of their press.
 */
const compileWhole = (artifact) =>
  artifact.type === 'js' && artifact.metadata.isAsync
    ? { ...artifact, source: `//# allFunctionsCalledOnLoad\n${artifact.source}` }
    : artifact;

/**
 * Expo's web export puts whatever two lazy chunks share into one chunk that the page loads at once, so every
 * new screen would slow the launch. With this the first script holds what the launch draws, and the shared
 * chunk comes with the first `import()` of anything else. Phones and `expo start` get one bundle, as before.
 */
exports.withSmallFirstScript = (config) => {
  const { customSerializer: serialize } = config.serializer;
  const { resolveRequest } = config.resolver;
  const launchFiles = launchModules.map((file) => require.resolve(path.join(config.projectRoot, file)));

  config.resolver.resolveRequest = (context, name, platform) =>
    platform === 'web' &&
    name === config.transformer.asyncRequireModulePath &&
    context.originModulePath !== importLater
      ? { type: 'sourceFile', filePath: importLater }
      : (resolveRequest ?? context.resolveRequest)(context, name, platform);

  const serializeInTwoParts = async (entry, preModules, graph, options) => {
    if (graph.transformOptions.platform !== 'web' || !options.serializerOptions?.splitChunks)
      return serialize(entry, preModules, graph, options);

    bundleWithImporters(graph, launchFiles);
    const bundle = await serialize(entry, preModules, graph, options);
    expectMatches(graph, bundle.artifacts, launchFiles);
    return { ...bundle, artifacts: bundle.artifacts.flatMap(deferSharedChunk).map(compileWhole) };
  };
  // Expo knows its own serializer by the marks on it.
  config.serializer.customSerializer = Object.assign(serializeInTwoParts, serialize);
  return config;
};
