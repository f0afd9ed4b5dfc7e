import { findNamed, indexStations, matchStations } from '../Autocomplete/matchStations';

const station = (stationCode: string, fullName: string, aliasStations?: string) => ({
  stationCode,
  fullName,
  aliasStations,
});
const index = indexStations([
  station('KQH', 'Ajmer', 'Ajmer, Pushkar, Kishangarh'),
  station('DEL', 'Delhi'),
  station('DXB', 'Dubai'),
  station('CCU', 'Kolkata'),
  station('CCJ', 'Kozhikode'),
  station('DEL', 'Delhi once more'),
  station('RKT', 'Ras al-Khaimah'),
]);

it.each([
  ['cal', ['CCU', 'CCJ']],
  ['Del ', ['DEL']],
  ['pushkar', ['KQH']],
  ['dubai', ['DXB', 'RKT']],
  ['rk', ['DXB', 'RKT']],
  ['calcutta airport', []],
  ['', ['KQH', 'DEL', 'DXB', 'CCU', 'CCJ', 'RKT']],
])('%p finds %p', (text, codes) => {
  expect(matchStations(index, text).map(({ stationCode }) => stationCode)).toEqual(codes);
});

it.each([
  [' dubai', 'DXB'],
  ['ccu', 'CCU'],
  ['ko', undefined],
])('%p names %p', (text, code) => expect(findNamed(matchStations(index, text), text)?.stationCode).toBe(code));
