const { getDefaultConfig } = require('expo/metro-config');

/** They are written into the modules, which Metro keeps for the next build. */
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

module.exports = { ...getDefaultConfig(__dirname), cacheVersion: JSON.stringify(settings.sort()) };
