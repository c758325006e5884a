require('tsx/cjs');
const {getDefaultConfig} = require('expo/metro-config');
const {readBuildSettings} = require('./src/config/buildSettings');

const config = getDefaultConfig(__dirname);

// A build's settings end up in its compiled files, so files compiled with other settings must not be used again.
config.cacheVersion = JSON.stringify(readBuildSettings(process.env));

// Stores need each other in circles; nothing of theirs runs while modules load.
config.resolver.requireCycleIgnorePatterns = [/.*/];

module.exports = config;
