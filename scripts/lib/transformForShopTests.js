const {transformSync} = require('esbuild');

/** The local shop runs on Node.js alone: its tests need none of what the app's code goes through. */
module.exports = {
  process: (source, path) =>
    transformSync(source, {
      loader: path.endsWith('ts') ? 'ts' : 'js',
      format: 'cjs',
      target: 'node20',
      sourcemap: 'inline',
      sourcefile: path,
    }),
};
