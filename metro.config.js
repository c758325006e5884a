require('tsx/cjs');
const {getDefaultConfig} = require('expo/metro-config');
const {readBuildSettings} = require('./src/config/buildSettings');

const config = getDefaultConfig(__dirname);

// A build's settings end up in its compiled files, so files compiled with other settings must not be used again.
config.cacheVersion = JSON.stringify(readBuildSettings(process.env));

// A module runs when something of it is first used, not when the application starts. What must act by being imported is called by src/app/start.ts.
config.transformer.getTransformOptions = async () => ({transform: {experimentalImportSupport: true, inlineRequires: true}});

// Stores need each other in circles; nothing of theirs runs while modules load.
config.resolver.requireCycleIgnorePatterns = [/.*/];

module.exports = config;
