// Serves the built web site to the browser tests. They prove nothing about a build that is older than its sources.
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { preview } from 'vite';
import { root } from './run.mjs';
import { ahead, moveClock } from './testDay.cjs';

moveClock(ahead);

const SOURCES = ['index.html', 'index.web.tsx', 'vite.config.ts', 'package-lock.json', 'src', 'static'];

const changed = (file) => statSync(join(root, file), { throwIfNoEntry: false })?.mtimeMs ?? 0;

const withContents = (source) =>
  source.includes('.')
    ? [source]
    : readdirSync(join(root, source), { recursive: true }).map((file) => join(source, file));

const built = changed('dist/web/index.html');
const newer = SOURCES.flatMap(withContents).find((file) => !file.includes('__tests__') && changed(file) > built);
if (newer) {
  console.error(`${newer} is newer than the built web site. Build it first: npx vite build`);
  process.exit(1);
}
await preview();
