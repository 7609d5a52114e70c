const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { entries } = require('../tools/bundler/sourceOfExports.cjs');

const config = getDefaultConfig(__dirname);

// What an import becomes depends on the entries: kept results are of use only while those are the same.
const hash = createHash('sha256');
for (const file of Object.values(entries)) hash.update(readFileSync(file));
config.cacheVersion = hash.digest('hex');

module.exports = config;
