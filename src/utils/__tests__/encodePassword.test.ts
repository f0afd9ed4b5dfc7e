import { encodePassword } from '../encodePassword';

it.each([
  ['Velora@123', 'VmVsb3JhQDEyMw=='],
  ['Café1', 'Q2Fm6TE='],
  ['Łódź1', 'xYHDs2TFujE='],
])('encodes %s with as few bytes as can be', (password, code) => {
  expect(encodePassword(password)).toBe(code);
});
