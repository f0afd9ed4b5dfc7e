// Proves the whole project: types, lint, unit tests, the three bundles, and the built web site in a browser.
import { findChromium } from './chromium.mjs';
import { installPackages, run } from './run.mjs';

installPackages();
// Whoever lacks it is told before the long part.
findChromium();

const step = (title, command, args, env) => {
  console.log(`\n=== ${title}`);
  run(command, args, env);
};

step('Types', 'npx', ['tsc']);
step('Types of the web', 'npx', ['tsc', '--project', 'tsconfig.web.json']);
step('Lint', 'npx', ['biome', 'check', '--error-on-warnings', '.']);
step('Unit tests', 'npx', ['jest']);
step('Bundles', 'node', ['scripts/build.mjs']);
step('Browser tests', 'npx', ['playwright', 'test']);
