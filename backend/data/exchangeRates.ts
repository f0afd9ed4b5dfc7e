/** Rupees for one unit of each currency. */
export const rupeesFor: Readonly<Record<string, number>> = {
  INR: 1,
  AED: 23.2,
  USD: 85.1,
  EUR: 92.4,
  GBP: 108.3,
  CAD: 61.5,
  BDT: 0.71,
  SGD: 64.2,
  OMR: 221,
  THB: 2.45,
  CNY: 11.8,
  HKD: 10.9,
  MYR: 19.2,
  SAR: 22.7,
  LKR: 0.29,
};
