const importChunk = require('expo/internal/async-require-module');

/** What `import()` compiles to in a browser: a chunk is fetched only once the shared chunk is there. */
module.exports = async function importLater(id, paths, name) {
  if (globalThis.__SHARED_CHUNK__) {
    try {
      // Without `paths` nothing is fetched, and a module that has not arrived throws.
      return await importChunk(id, null, name);
    } catch {
      await globalThis.__loadBundleAsync(globalThis.__SHARED_CHUNK__);
    }
  }
  return importChunk(id, paths, name);
};
