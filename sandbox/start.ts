/*
 * Starts the practice site from the command line. With --reload, Expo's web server runs against
 * the sandbox; otherwise the application is built first and the sandbox serves it.
 */
import { parseArgs } from 'node:util';
import { buildForBrowser } from '../tools/browserBundle.ts';
import { expo } from '../tools/expo.ts';
import { startSandbox } from './server.ts';

const { values } = parseArgs({ options: { reload: { type: 'boolean' } } });

/**
 * The second try leaves the port to the system, so callers must use the address they get back and
 * not assume 8090.
 */
const start = () => startSandbox({ port: 8090 }).catch(() => startSandbox()); // the port may be taken

if (values.reload) {
  const { address } = await start();
  expo(['start', '--web'], `${address}/sandbox`, 'inherit');
} else {
  console.log('Building the application. The first time takes a quarter of a minute.');
  await buildForBrowser();
  const { address } = await start();
  console.log(`\nTarvo Team is running on its practice site: ${address}\nStop it with Ctrl+C.`);
}
