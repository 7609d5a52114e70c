module.exports = (api) => {
  const isDevelopment = api.caller((caller) => caller?.isDev);
  return {
    presets: ['babel-preset-expo'],
    plugins: isDevelopment ? [] : [require.resolve('../tools/bundler/importFromSource.cjs')],
  };
};
