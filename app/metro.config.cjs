const { getDefaultConfig } = require('expo/metro-config');
const lateSharedCode = require('../tools/bundler/lateSharedCode.cjs');
const leanFramework = require('../tools/bundler/leanFramework.cjs');
const { versionOfEntries } = require('../tools/bundler/sourceOfExports.cjs');

const config = getDefaultConfig(__dirname);
// Builds have their settings written into them, so one with other settings must not be put together from the cache.
const isBuild = process.env.NODE_ENV === 'production';
const settings = Object.entries(process.env).filter(([name]) => isBuild && name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify([versionOfEntries(), ...settings.sort()]);
config.resolver.resolveRequest = leanFramework;
config.serializer.customSerializer = lateSharedCode(config.serializer.customSerializer);

module.exports = config;
