// Opens the app in development: pages and stand-in backend in one process.
import { installPackages, run } from './run.mjs';

installPackages();
run('npx', ['vite', '--bypass-lock', ...process.argv.slice(2)]);
