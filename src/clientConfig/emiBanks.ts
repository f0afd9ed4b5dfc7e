import { bankLogo } from './pictures';

interface EmiBank {
  readonly bankName: string;
  readonly bankCode: string;
  /** In months. */
  readonly tenures: readonly number[];
  /** By tenure, in per cent a year. */
  readonly interestRates: Readonly<Record<string, number>>;
  /** In rupees. */
  readonly minimumSpend: number;
  readonly logo: string;
  readonly bankActive: boolean;
  readonly tooltip: string;
}

const ALL_TENURES = [3, 6, 9, 12, 18, 24];

const emiBank = (
  bankName: string,
  bankCode: string,
  bankNumber: string,
  minimumSpend: number,
  rates: readonly number[],
): EmiBank => ({
  bankName,
  bankCode,
  tenures: ALL_TENURES.slice(0, rates.length),
  interestRates: Object.fromEntries(rates.map((rate, index) => [ALL_TENURES[index], rate])),
  minimumSpend,
  logo: bankLogo(bankNumber),
  bankActive: true,
  tooltip: 'You are not eligible to select this bank',
});

const emiOptionsWith = (hdfcRate: number) => [
  emiBank('Axis Bank', 'AXIS', '607153', 2500, [13, 13, 14, 14, 15, 15]),
  emiBank('HSBC Bank', 'HSBC', '607392', 2000, [12.5, 12.5, 13.5, 13.5, 13.5, 15]),
  emiBank('Standard Chartered Bank', 'SCB', '607394', 2000, [13, 13, 14, 14, 15, 15]),
  emiBank('Kotak Mahindra Bank', 'KOTAK', '607420', 3000, [12, 12, 14, 14, 15, 15]),
  emiBank('SBI', 'SBI', '508548', 2500, [14, 14, 14, 14]),
  emiBank('RBL', 'RBL', '607393', 500, [13, 14, 15, 15, 15, 15]),
  emiBank('Yes Bank', 'YES', '607618', 1500, [13, 13, 14, 14, 15, 15]),
  emiBank('Bank of Baroda', 'BOB', '606985', 2500, [13, 13, 13, 13, 15, 15]),
  emiBank('Citi bank', 'CITI', '607485', 2500, [13, 13, 15, 15, 15, 15]),
  emiBank('ICICI Bank', 'ICICI', '508534', 1500, [12.99, 13.99, 13.99, 13.99, 14.99, 14.99]),
  emiBank('HDFC', 'HDFC', '607152', 3000, [hdfcRate, hdfcRate, hdfcRate, hdfcRate]),
  emiBank('IndusInd Bank', 'INDUSIND', '607189', 2000, [13, 13, 13, 12, 12, 12]),
];

export const emiOptions = emiOptionsWith(14);
export const testEmiOptions = emiOptionsWith(15);
