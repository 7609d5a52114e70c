const { getDefaultConfig } = require('expo/metro-config');

// The page is no workspace of its own, so the folder of the packages has to be named.
const config = getDefaultConfig(__dirname);
config.watchFolders = [`${__dirname}/../../../packages`, `${__dirname}/../../../node_modules`];

module.exports = config;
