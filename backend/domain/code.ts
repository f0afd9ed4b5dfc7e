import { crc32, deflateSync } from 'node:zlib';
import { encodeQR } from 'qr';

/** True where the code is black; its white margin belongs to it. */
export type Modules = readonly (readonly boolean[])[];

const MARGIN = 4;
const PIXELS = 8;

export const modulesOf = (text: string): Modules => encodeQR(text, 'raw', { border: MARGIN });

const bytesOf = (...numbers: readonly number[]) =>
  new Uint8Array(numbers.flatMap((number) => [24, 16, 8, 0].map((shift) => (number >>> shift) & 0xff)));

const join = (parts: readonly Uint8Array[]) => new Uint8Array(parts.flatMap((part) => [...part]));

function chunk(name: string, data: Uint8Array) {
  const body = join([new TextEncoder().encode(name), data]);
  return join([bytesOf(data.length), body, bytesOf(crc32(body))]);
}

/** A line of pixels, eight to a byte and 1 for white: as wide as a byte, a module is one. */
const lineOf = (row: readonly boolean[]) => new Uint8Array([0, ...row.map((isBlack) => (isBlack ? 0x00 : 0xff))]);

/** The code as a PNG. */
export function drawCode(text: string) {
  const modules = modulesOf(text);
  const size = modules.length * PIXELS;
  const pixels = join(modules.flatMap((row) => Array.from({ length: PIXELS }, () => lineOf(row))));
  return join([
    new Uint8Array([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', join([bytesOf(size, size), new Uint8Array([1, 0, 0, 0, 0])])),
    chunk('IDAT', new Uint8Array(deflateSync(pixels))),
    chunk('IEND', new Uint8Array()),
  ]);
}
