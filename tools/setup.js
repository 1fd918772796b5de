// Runs on the Node that started npm; whatever follows runs on the Node 24 that it installs.
import { execSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

const packages = (lock) => JSON.parse(readFileSync(lock, 'utf8')).packages;

function upToDate() {
  try {
    const installed = packages('node_modules/.package-lock.json');
    return Object.entries(packages('package-lock.json')).every(
      ([path, { optional, version }]) => !path || optional || installed[path]?.version === version,
    );
  } catch {
    return false;
  }
}

if (!upToDate()) {
  console.log('Installing the packages. This takes half a minute, once.');
  execSync('npx -y -p node@24 npm ci --loglevel=error --no-audit --no-fund --no-update-notifier', { stdio: 'inherit' });
}
