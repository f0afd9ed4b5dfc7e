import type { Modules } from './code';

const PAGE = { width: 595, height: 842, margin: 50 };
const LINE_HEIGHT = 18;

/** PDF texts are single bytes with three letters of their own. */
const escapeText = (text: string) => text.replace(/[^\x20-\x7e]/g, '?').replace(/[\\()]/g, '\\$&');

const MODULE = 5;

/** Black squares in the lower half of the page. */
const drawModules = (modules: Modules) =>
  modules.flatMap((row, line) =>
    row.flatMap((isBlack, column) =>
      isBlack ? `${PAGE.margin + column * MODULE} ${PAGE.height / 2 - line * MODULE} ${MODULE} ${MODULE} re f` : [],
    ),
  );

/** A one-page document of plain lines; the first one is its title. A code stands below them. */
export function writePdf([title = '', ...lines]: readonly string[], code: Modules = []) {
  const text = [
    `BT /F1 20 Tf ${PAGE.margin} ${PAGE.height - PAGE.margin} Td (${escapeText(title)}) Tj`,
    `/F1 11 Tf ${LINE_HEIGHT} TL 0 -12 Td`,
    ...lines.map((line) => `T* (${escapeText(line)}) Tj`),
    'ET',
    ...drawModules(code),
  ].join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents 4 0 R
/Resources << /Font << /F1 5 0 R >> >> >>`,
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ].map((body, index) => `${index + 1} 0 obj\n${body}\nendobj\n`);

  const header = '%PDF-1.4\n';
  const offsets = objects.map((_, index) => header.length + objects.slice(0, index).join('').length);
  const end = header.length + objects.join('').length;
  const size = objects.length + 1;
  const table = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('');
  return new TextEncoder().encode(
    `${header}${objects.join('')}xref\n0 ${size}\n0000000000 65535 f \n${table}trailer\n<< /Size ${size} /Root 1 0 R >>
startxref\n${end}\n%%EOF\n`,
  );
}
