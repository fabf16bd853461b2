const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

config.resolver.assetExts.push('docx');

// The state's toolkit both imports and requires this package, which would then be loaded in two editions.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(name === 'immer' ? { ...context, isESMImport: true } : context, name, platform);

module.exports = config;
