import { mkdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { resolve } from 'node:path';
import chromium, { inflate, setupLambdaEnvironment } from '@sparticuz/chromium';

/** The browser that comes with the packages, unpacked once, with the libraries that a bare system lacks. */
export async function findBrowser() {
  if (process.env.CHROMIUM || process.platform !== 'linux' || process.arch !== 'x64') return process.env.CHROMIUM;
  const before = process.env.TMPDIR;
  process.env.TMPDIR = resolve('node_modules/.browser'); // a shared folder could hold an older version
  mkdirSync(tmpdir(), { recursive: true });
  setupLambdaEnvironment(`${await inflate('node_modules/@sparticuz/chromium/bin/al2023.tar.br')}/lib`);
  const path = await chromium.executablePath();
  // The package's own list of font folders holds for the folder /tmp only. Arrows and ticks come from the system's fonts, but
  // the browser can't draw those in the format "Type 1": it would leave out each text for which it chose one.
  const folders = '<dir prefix="relative">fonts</dir><dir>/usr/share/fonts</dir>';
  const type1 = '<pattern><patelt name="fontformat"><string>Type 1</string></patelt></pattern>';
  const rejected = `<selectfont><rejectfont>${type1}</rejectfont></selectfont>`;
  writeFileSync(`${tmpdir()}/fonts/fonts.conf`, `<fontconfig>${folders}${rejected}</fontconfig>`);
  if (before === undefined) delete process.env.TMPDIR;
  else process.env.TMPDIR = before;
  return path;
}
