require('tsx/cjs');
const {getDefaultConfig} = require('expo/metro-config');
const {readBuildSettings} = require('./src/config/buildSettings');

const config = getDefaultConfig(__dirname);

// A build's settings end up in its compiled files, so files compiled with other settings must not be used again.
config.cacheVersion = JSON.stringify(readBuildSettings(process.env));

module.exports = config;
