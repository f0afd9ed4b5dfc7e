// Opens the app in development: pages and stand-in backend in one process.
import { installPackages, root } from './run.mjs';

installPackages();

// Ending npm ends its shell with it, but not what that has started.
if (process.env.npm_lifecycle_event) {
  const shell = process.ppid;
  setInterval(() => process.ppid === shell || process.exit(), 500).unref();
}

process.chdir(root);
process.argv.splice(2, 0, '--bypass-lock');
await import('../node_modules/vite/bin/vite.js');
