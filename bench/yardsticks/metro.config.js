const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// The yardsticks are apps of their own, made from the client's packages and, for rows, its sources.
const root = join(__dirname, '..', '..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [root];
config.resolver.nodeModulesPaths = [join(root, 'node_modules')];
config.resolver.assetExts.push('woff2');
config.cacheVersion = `${process.env.EXPO_PUBLIC_YARDSTICK}`;

module.exports = config;
