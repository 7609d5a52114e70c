const { getDefaultConfig } = require('expo/metro-config');
const lateSharedCode = require('../tools/bundler/lateSharedCode.cjs');
const leanFramework = require('../tools/bundler/leanFramework.cjs');
const { versionOfEntries } = require('../tools/bundler/sourceOfExports.cjs');

const config = getDefaultConfig(__dirname);
config.cacheVersion = versionOfEntries();
config.resolver.resolveRequest = leanFramework;
config.serializer.customSerializer = lateSharedCode(config.serializer.customSerializer);

module.exports = config;
