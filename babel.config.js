/** A browser runs worklets as they stand: the copies of their code, which phones need, would only weigh it down. */
const workletsForBrowsers = () => ({plugins: [['react-native-worklets/plugin', {omitNativeOnlyData: true}]]});

/** Jest can't import a module later on; tests of what does so require it instead. */
const requireForImport = ({template}) => {
  const load = template.expression('Promise.resolve().then(() => require(MODULE))');
  return {
    visitor: {
      Import: ({parentPath}) => parentPath.replaceWith(load({MODULE: parentPath.node.arguments[0]})),
    },
  };
};

module.exports = api => {
  const isForBrowser = api.caller(caller => caller?.platform === 'web');
  return {
    plugins: api.env('test') ? [requireForImport] : [],
    // The first preset runs last, as the plugin must.
    presets: [
      ...(isForBrowser ? [workletsForBrowsers] : []),
      ['babel-preset-expo', {web: {worklets: false, reanimated: false}}],
    ],
  };
};
