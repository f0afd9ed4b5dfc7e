import { FLEX_CLASSES } from '#/utils/booking/productClasses';

/** The fare families of the comparison, in the order of its columns. */
export const SORTING_OPTIONS__PRICE_WEB = [
  { name: 'handbaggage', text: 'HandBaggage', colour: '#FCD800', productClass: ['HB', 'BH'] },
  { name: 'specialFares', text: 'Special Fares', colour: '#F7941D', productClass: ['CF', 'DD', 'CN', 'TT'] },
  {
    name: 'tarlasaver',
    text: 'TarlaSaver',
    colour: '#F08080',
    productClass: ['MA', 'TS', 'XA', 'SP', 'RS', 'XB', 'SR', 'SU', 'KS', 'SK', 'ST', 'WS', 'SW'],
  },
  { name: 'corporate', text: 'Corporate Fare', colour: '#B96C00', productClass: ['CP', 'PC'] },
  { name: 'tarlaflex', text: 'TarlaFlex', colour: '#CD5C5C', productClass: FLEX_CLASSES },
  { name: 'tarlamax', text: 'TarlaMax', colour: '#C30B12', productClass: ['TC', 'CS'] },
  { name: 'corporatetarlamax', text: 'Corporate TarlaMax', colour: '#ff0080', productClass: ['MC', 'CM'] },
  { name: 'sme', text: 'SME Fare', colour: '#DE3163', productClass: ['SA', 'AS'] },
  { name: 'marineFarePrice', text: 'Marine Fare', colour: '#FFA07A', productClass: ['MF', 'FM'] },
  { name: 'ltcprice', text: 'LTC Price', colour: '#E9967A', productClass: ['LC', 'LA'] },
  { name: 'govtprice', text: 'Government Employee Fare', colour: '#FA8072', productClass: ['GE'] },
  { name: 'holidayfare', text: 'Holiday Fare', colour: '#8000ff', productClass: ['HR', 'RH'] },
  { name: 'strategiccorporate', text: 'Strategic Corporate', colour: '#ff4000', productClass: ['CE', 'EC'] },
] as const;
