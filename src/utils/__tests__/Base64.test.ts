import { Base64 } from '#/utils/Base64';

test.each([
  ['', ''],
  ['a', 'YQ=='],
  ['ab', 'YWI='],
  ['abc', 'YWJj'],
  ['pässword÷', 'cORzc3dvcmT3'],
])('"%s" is "%s" in Base64', (text, encoded) => {
  expect(Base64.btoa(text)).toBe(encoded);
  expect(Base64.atob(encoded)).toBe(text);
  expect(Base64.atob(encoded.replaceAll('=', ''))).toBe(text);
});

test('what has no Base64 form, or is none, fails', () => {
  expect(() => Base64.btoa('₹')).toThrow('outside of the Latin1 range');
  expect(() => Base64.atob('YWJjZ')).toThrow('not correctly encoded');
});
