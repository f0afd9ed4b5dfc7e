/** The terminal that the airline uses, where a station has several. */
export const terminals: Readonly<Record<string, string>> = {
  AMD: '1',
  BLR: '1',
  BOM: '2',
  DEL: '3',
  DXB: '1',
  HKG: '1',
  JED: '1',
  KUL: '1',
  LKO: '3',
  MAA: '1',
  RUH: '2',
  SIN: '2',
};
