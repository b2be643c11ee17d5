module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [
      [
        'babel-preset-expo',
        // Worklets carry their own source text for phones; a browser never reads it.
        { worklets: isWeb ? { omitNativeOnlyData: true } : {} },
      ],
    ],
  };
};
