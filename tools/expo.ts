import { spawn } from 'node:child_process';

/** The bundler's command line, on the practice site's gateway. */
export function expo(args: string[], gateway = '/sandbox', stdio: 'inherit' | 'pipe' = 'inherit') {
  return spawn('node', ['node_modules/expo/bin/cli', ...args], {
    stdio: ['ignore', stdio, stdio],
    env: { ...process.env, EXPO_PUBLIC_GATEWAY: gateway, EXPO_NO_TELEMETRY: '1' },
  });
}
