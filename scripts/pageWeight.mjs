// Tells how much JavaScript the first page loads, and fails above its budget.
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { root } from './run.mjs';

const BUDGET_KB = 250;

const dist = `${root}dist/web/`;
const manifest = JSON.parse(readFileSync(`${dist}.vite/manifest.json`, 'utf8'));

const chunks = new Set();
const add = (name) => {
  if (chunks.has(name)) return;
  chunks.add(name);
  for (const imported of manifest[name].imports ?? []) add(imported);
};
const home = Object.keys(manifest).find((name) => manifest[name].name === 'home');
if (!home) throw new Error('The home page has no chunk of its own in the build');
add('index.html');
add(home);

const kilobytes = (file) => gzipSync(readFileSync(`${dist}${file}`)).length / 1000;
const sizes = [...chunks].map((name) => ({ file: manifest[name].file, size: kilobytes(manifest[name].file) }));
const total = sizes.reduce((sum, { size }) => sum + size, 0);

for (const { file, size } of sizes.sort((one, other) => other.size - one.size)) {
  console.log(`${size.toFixed(1).padStart(7)} KB  ${file}`);
}
console.log(`${total.toFixed(1).padStart(7)} KB  JavaScript of the first page, gzipped (budget: ${BUDGET_KB} KB)`);
if (total > BUDGET_KB) process.exit(1);
