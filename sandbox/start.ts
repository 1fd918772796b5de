import { once } from 'node:events';
import { parseArgs } from 'node:util';
import { expo } from '../tools/expo.ts';
import { startSandbox } from './server.ts';

const { values } = parseArgs({ options: { reload: { type: 'boolean' } } });

const start = () => startSandbox(8090).catch(() => startSandbox()); // the port may be taken

if (values.reload) {
  const { address } = await start();
  expo(['start', '--web'], `${address}/sandbox`);
} else {
  console.log('Building the application. The first time takes a quarter of a minute.');
  const build = expo(['export', '--platform', 'web', '--output-dir', 'dist/web'], '/sandbox', 'pipe');
  let output = '';
  for (const stream of [build.stdout, build.stderr])
    stream?.on('data', (chunk) => {
      output += chunk;
    });
  const [code] = await once(build, 'close');
  if (code !== 0) {
    console.error(output);
    process.exit(1);
  }
  const { address } = await start();
  console.log(`\nTarvo Team is running on its practice site: ${address}\nStop it with Ctrl+C.`);
}
