// Builds the web site and the phones' bundles into dist/.
import { installPackages, run } from './run.mjs';

installPackages();
run('npx', ['vite', 'build']);
run('node', ['scripts/pageWeight.mjs']);
for (const platform of ['android', 'ios']) {
  run('npx', ['expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`], {
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  });
}
