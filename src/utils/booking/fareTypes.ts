import { Platform } from 'react-native';
import { FLEX_CLASSES } from './productClasses';

/** The fares that the results offer side by side, with the product classes that count as each. */
export const FARE_TYPES = [
  {
    id: 'tarlasaver',
    title: 'TarlaSaver',
    productClass: [
      Platform.OS === 'web' ? 'WB' : 'MA',
      ...['TS', 'XA', 'SP', 'RS', 'XB', 'SR', 'SU', 'KS', 'SK', 'ST', 'WS', 'SW'],
    ],
  },
  { id: 'tarlaflex', title: 'TarlaFlex', productClass: FLEX_CLASSES },
  { id: 'tarlamax', title: 'TarlaMax', productClass: ['TC', 'CS'] },
  { id: 'ltcprice', title: 'LTC Price', productClass: ['LC', 'LA'] },
  { id: 'govtprice', title: 'Govt. Emp.', productClass: ['GE'] },
] as const;
