const { getDefaultConfig } = require('expo/metro-config');
const { versionOfEntries } = require('../tools/bundler/sourceOfExports.cjs');

const config = getDefaultConfig(__dirname);
config.cacheVersion = versionOfEntries();

module.exports = config;
