import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';

/** The bundler's command line, on the practice site's gateway. */
export function expo(args: string[], gateway = '/sandbox', stdio: 'inherit' | 'pipe' = 'pipe') {
  return spawn('node', ['node_modules/expo/bin/cli', ...args], {
    stdio: ['ignore', stdio, stdio],
    env: { ...process.env, EXPO_PUBLIC_GATEWAY: gateway, EXPO_NO_TELEMETRY: '1' },
  });
}

/** Waits for a command to end. Null when it went well, else all that it said. */
export async function failureOf(child: ChildProcess) {
  let output = '';
  for (const stream of [child.stdout, child.stderr])
    stream?.on('data', (chunk) => {
      output += chunk;
    });
  const [code] = await once(child, 'close');
  return code === 0 ? null : output;
}
