const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');
const { refuseWithoutServer } = require('./scripts/androidProject/server');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
config.transformer.getTransformOptions = async (_entries, { platform }) => {
  if (platform === 'android') refuseWithoutServer();
  // A module's code runs when it is first needed, not with all others at the start.
  return { transform: { inlineRequires: true } };
};

// Redux Toolkit names immer in the old way of importing as well, which would bring a second copy.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(name === 'immer' ? { ...context, isESMImport: true } : context, name, platform);

// The bundler writes the settings into the code that it keeps for the next build: other settings, other code.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');

module.exports = config;
