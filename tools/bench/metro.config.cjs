const { join } = require('node:path');
const config = require('../../metro.config.cjs');

/** Which module of the application a variant replaces, and by what. */
const variants = {
  empty: ['./index.ts', 'emptyApplication.tsx'],
  tenRoutes: ['@/routes', 'tenRoutes.ts'],
};
const [original, replacement] = variants[process.env.BENCH_VARIANT] ?? [];

// The empty application is the measure: settings that make ours faster must not move it.
if (process.env.BENCH_VARIANT === 'empty')
  config.transformer.getTransformOptions = async () => ({ transform: { experimentalImportSupport: true } });

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) =>
  name === original
    ? { type: 'sourceFile', filePath: join(__dirname, replacement) }
    : resolveRequest(context, name, platform);

module.exports = config;
