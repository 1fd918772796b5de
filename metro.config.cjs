const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm'); // the browser's QR reader

// A module runs when something of it is first used, not with every start. Whatever has to run early is imported bare.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Hermes has no WebAssembly: phones take libsodium's CommonJS build, which carries a plain JavaScript form.
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') {
    if (name === 'libsodium-wrappers')
      return context.resolveRequest({ ...context, isESMImport: false }, name, platform);
    if (/[\\/]libsodium[\\/]/.test(context.originModulePath) && /^(node:fs|crypto)$/.test(name))
      return { type: 'empty' };
  }
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
