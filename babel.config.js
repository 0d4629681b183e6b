/** A browser runs worklets as they stand: the copies of their code, which phones need, would only weigh it down. */
const workletsForBrowsers = () => ({plugins: [['react-native-worklets/plugin', {omitNativeOnlyData: true}]]});

module.exports = api => {
  const isForBrowser = api.caller(caller => caller?.platform === 'web');
  return {
    // The first preset runs last, as the plugin must.
    presets: [
      ...(isForBrowser ? [workletsForBrowsers] : []),
      ['babel-preset-expo', {web: {worklets: false, reanimated: false}}],
    ],
  };
};
