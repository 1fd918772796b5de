const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm'); // the browser's QR reader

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
