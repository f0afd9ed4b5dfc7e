// Proves the whole project: types, lint, unit tests, the three bundles, and the built web site in a browser.
import { once } from 'node:events';
import { createServer } from 'node:net';
import { findChromium } from './chromium.mjs';
import { installPackages, run } from './run.mjs';

installPackages();
// Whatever is lacking is told before the long part.
findChromium();
await checkPort(Number(process.env.PORT ?? 4173));

async function checkPort(port) {
  const server = createServer().listen(port, 'localhost');
  try {
    await once(server, 'listening');
    server.close();
  } catch {
    console.error(`Port ${port} is in use, perhaps by another test. PORT=4200 npm test takes another one.`);
    process.exit(1);
  }
}

const step = (title, command, args, env) => {
  console.log(`\n=== ${title}`);
  run(command, args, env);
};

step('Types', 'npx', ['tsc']);
step('Types of the web', 'npx', ['tsc', '--project', 'tsconfig.web.json']);
step('Types of the phones', 'npx', ['tsc', '--project', 'tsconfig.phones.json']);
step('Lint', 'npx', ['biome', 'check', '--error-on-warnings', '.']);
step('Unit tests', 'npx', ['jest']);
step('Unit tests with brief answers', 'npx', ['jest', 'src'], { BACKEND: 'bare' });
step('Bundles', 'node', ['scripts/build.mjs']);
step('Browser tests', 'npx', ['playwright', 'test']);
step('A booking with brief answers', 'npx', ['playwright', 'test', 'wholeRoad'], { BACKEND: 'bare' });
