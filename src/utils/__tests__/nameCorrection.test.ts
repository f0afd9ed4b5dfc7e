import { nameCorrectionUtils } from '../nameCorrection';

test.each([
  ['NEETA VARMON', 'neeta varmon', true],
  ['NEETA VARMON', 'NEETTA VARMON', true],
  ['NEETA VARMON', 'NETA VARMON', true],
  ['NEETA VARMON', 'NEETA VERMON', true],
  ['NEETA VARMON', 'NEETA VARMO', true],
  ['NEETA VARMON', 'NEETA VARMON ', true],
  ['NEETA VARMON', 'NEETA  VARMON', true],
  ['NEETA VARMON', 'NEETA VARMONSE', false],
  ['NEETA VARMON', 'NITA VARMON', true],
  ['RIMA VARMON', 'REEMA VARMON', true],
  ['PURAN DELKA', 'POORAN DELKA', true],
  ['POORAN DELKA', 'PURAN DELKA', true],
  ['NEETA VARMON', 'NITA VERMON', false],
  ['NEETA VARMON', 'NETA VERMON', false],
  ['NEETA VARMON', 'RITA VARMON', false],
  ['A MORVIK', 'B MORVIK', false],
  ['A MORVIK', 'AB MORVIK', false],
  ['A MORVIK', 'a MORVIK', true],
  ['A MORVIK', 'AMORVIK', true],
  ['AB MORVIK', 'A MORVIK', true],
  ['TEEEN VARMON', 'TIEN VARMON', true],
  ['TEEEN VARMON', 'TEIN VARMON', false],
])('%s as %s: %s', (booked, changed, isAllowed) => {
  expect(nameCorrectionUtils(booked, changed)).toBe(isAllowed);
});
