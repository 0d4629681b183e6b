const importModule = require('expo/internal/async-require-module');

/** The build names here the file with the code that several screens share, which the first screen doesn't need. */
const sharedCode = () => globalThis.document?.getElementById('shared-code')?.href;

/** Metro calls this for each `import()`. */
function importWithSharedCode(id, paths, name) {
  const address = sharedCode();
  if (!address) {
    return importModule(id, paths, name);
  }
  // Both files are under way at the same time.
  importModule.prefetch(id, paths, name);
  return globalThis.__loadBundleAsync(address).then(() => importModule(id, paths, name));
}

module.exports = Object.assign(importWithSharedCode, importModule);
