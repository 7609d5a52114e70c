const { getDefaultConfig } = require('expo/metro-config');

// The page is no workspace of its own, so the folder of the packages has to be named.
const config = getDefaultConfig(__dirname);
config.watchFolders = [`${__dirname}/../../../packages`, `${__dirname}/../../../node_modules`];

// Customers' builds count no draws; this one of React does, and is as fast.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === 'react-dom/client' ? 'react-dom/profiling' : name, platform);

module.exports = config;
