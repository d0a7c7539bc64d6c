const importChunk = require('expo/internal/async-require-module');

/** What `import()` compiles to in a browser: a chunk runs only once the shared chunk is there. */
module.exports = async function importLater(id, paths, name) {
  const sharedChunk = globalThis.__SHARED_CHUNK__;
  if (sharedChunk && paths?.[id]) {
    // Both are asked for at once.
    importChunk.prefetch(id, paths);
    await globalThis.__loadBundleAsync(sharedChunk);
  } else if (sharedChunk) {
    try {
      return await importChunk(id, paths, name);
    } catch {
      // A module without a chunk of its own, and not in the first script either.
      await globalThis.__loadBundleAsync(sharedChunk);
    }
  }
  return importChunk(id, paths, name);
};
