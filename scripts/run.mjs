import { spawnSync } from 'node:child_process';
import { existsSync, lstatSync, readFileSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** Runs a command in the project, with its output shown; a failure ends this script with the same code. */
export function run(command, args, env = {}) {
  const { status, error } = spawnSync(command, args, {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, ...env },
  });
  if (error) console.error(`${command}: ${error.message}`);
  if (status !== 0) process.exit(status ?? 1);
}

const changed = (file) => statSync(`${root}${file}`).mtimeMs;

/** Packages behind a link belong to another copy of the project, and an installation would delete them there. */
const areLinked = () => lstatSync(`${root}node_modules`, { throwIfNoEntry: false })?.isSymbolicLink();

function checkNode() {
  const { engines } = JSON.parse(readFileSync(`${root}package.json`, 'utf8'));
  const [major, minor] = engines.node.match(/\d+/g).map(Number);
  const [ownMajor, ownMinor] = process.versions.node.split('.').map(Number);
  if (ownMajor > major || (ownMajor === major && ownMinor >= minor)) return;
  console.error(`This needs Node.js ${major}.${minor} or later, and runs on ${process.versions.node}.`);
  process.exit(1);
}

/** Installs the packages where they are missing or older than the list of them. */
export function installPackages() {
  checkNode();
  if (areLinked()) return;
  const record = 'node_modules/.package-lock.json';
  if (existsSync(`${root}${record}`) && changed(record) >= changed('package-lock.json')) return;
  console.log('Installing packages …');
  run('npm', ['ci', '--no-audit', '--no-fund']);
}
