/** The fare families of the comparison, in the order of its columns. */
export const SORTING_OPTIONS__PRICE_WEB = [
  { name: 'handbaggage', text: 'HandBaggage', productClass: ['HB', 'BH'] },
  { name: 'specialFares', text: 'Special Fares', productClass: ['CF', 'DD', 'CN', 'TT'] },
  {
    name: 'tarlasaver',
    text: 'TarlaSaver',
    productClass: ['MA', 'TS', 'XA', 'SP', 'RS', 'XB', 'SR', 'SU', 'KS', 'SK', 'ST', 'WS', 'SW'],
  },
  { name: 'corporate', text: 'Corporate Fare', productClass: ['CP', 'PC'] },
  { name: 'tarlaflex', text: 'TarlaFlex', productClass: ['FS', 'TF'] },
  { name: 'tarlamax', text: 'TarlaMax', productClass: ['TC', 'CS'] },
  { name: 'corporatetarlamax', text: 'Corporate TarlaMax', productClass: ['MC', 'CM'] },
  { name: 'sme', text: 'SME Fare', productClass: ['SA', 'AS'] },
  { name: 'marineFarePrice', text: 'Marine Fare', productClass: ['MF', 'FM'] },
  { name: 'ltcprice', text: 'LTC Price', productClass: ['LC', 'LA'] },
  { name: 'govtprice', text: 'Government Employee Fare', productClass: ['GE'] },
  { name: 'holidayfare', text: 'Holiday Fare', productClass: ['HR', 'RH'] },
  { name: 'strategiccorporate', text: 'Strategic Corporate', productClass: ['CE', 'EC'] },
] as const;
