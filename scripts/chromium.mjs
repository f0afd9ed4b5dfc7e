import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => NAMES.map((name) => join(folder, name)))
    .find(existsSync);

const inApplications = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

const find = () => process.env.CHROMIUM_PATH ?? onPath() ?? (existsSync(inApplications) ? inApplications : undefined);

const mayInstall = () => existsSync('/etc/debian_version') && process.getuid?.() === 0;

/** Where the browser for the browser tests is; on Debian it is installed where it is missing. */
export function findChromium() {
  const found = find();
  if (found) return found;
  if (!mayInstall()) {
    console.error('The browser tests need Chromium. Install it, or name its program in CHROMIUM_PATH.');
    process.exit(1);
  }
  console.log('Installing Chromium …');
  run('apt-get', ['update', '-qq']);
  run('apt-get', ['install', '-y', '-qq', 'chromium', 'fonts-roboto-unhinted'], { DEBIAN_FRONTEND: 'noninteractive' });
  return execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();
}
