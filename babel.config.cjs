module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // Worklets carry their own source text for phones, which a browser never reads. The preset can't leave it out.
  const forBrowsers = {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
  return isWeb ? forBrowsers : { presets: ['babel-preset-expo'] };
};
