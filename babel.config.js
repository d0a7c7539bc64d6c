module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest runs CommonJS modules, in which `import()` would fail.
    env: { test: { plugins: ['babel-plugin-dynamic-import-node'] } },
  };
};
