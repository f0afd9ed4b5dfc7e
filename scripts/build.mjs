// Builds the web site and the phones' bundles into dist/.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { installPackages, root, run } from './run.mjs';

const sources = readdirSync(`${root}src`, { recursive: true }).filter((file) => /(?<!\.test)\.tsx?$/.test(file));
const settings = new Set(
  sources.flatMap((file) => readFileSync(join(root, 'src', file), 'utf8').match(/EXPO_PUBLIC_\w+/g) ?? []),
);
const missing = [...settings].filter((name) => process.env[name] === undefined);
if (missing.length > 0) console.log(`Not set, so built for the stand-in backend:\n  ${missing.join('\n  ')}`);

installPackages();
run('npx', ['vite', 'build']);
run('node', ['scripts/pageWeight.mjs']);
for (const platform of ['android', 'ios']) {
  // With source maps beside them, the bundles themselves are a fifth smaller.
  run('npx', ['expo', 'export', '--source-maps', '--platform', platform, '--output-dir', `dist/${platform}`], {
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  });
}
