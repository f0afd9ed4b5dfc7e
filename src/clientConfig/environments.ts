import { settings } from '#/utils/settings';
import { emiOptions, testEmiOptions } from './emiBanks';
import { netbankingList, testNetbankingList } from './netbankingBanks';
import { testWalletsList, walletsList } from './walletsAndUpi';

interface CardGateway {
  readonly code: string;
  readonly currencies: readonly string[];
}

interface Environment {
  readonly juspayEnvironment: string;
  readonly juspayMerchantUi?: string;
  readonly whitelistUrls?: readonly string[];
  readonly netbankingList: typeof netbankingList;
  readonly walletsList: typeof walletsList;
  readonly emiOptions: typeof emiOptions;
  /** The first entry that lists an order's currency takes its cards. */
  readonly jupsayMetadataMap: readonly CardGateway[];
}

const test: Environment = {
  juspayEnvironment: 'sandbox',
  juspayMerchantUi: 'velora',
  netbankingList: testNetbankingList,
  walletsList: testWalletsList,
  emiOptions: testEmiOptions,
  jupsayMetadataMap: [
    { code: 'HDFC', currencies: [] },
    { code: 'ICICI', currencies: ['THB', 'BDT', 'CNY', 'HKD', 'SAR', 'LKR', 'KWD'] },
    { code: 'MPGS', currencies: [] },
    { code: 'VAS', currencies: [] },
    { code: 'RAZORPAY', currencies: ['INR', 'AED', 'GBP', 'SGD', 'OMR', 'EUR', 'CAD', 'MYR', 'USD'] },
  ],
};

const production: Environment = {
  juspayEnvironment: 'production',
  whitelistUrls: [`${settings.assetHostUrl}/public/`],
  netbankingList,
  walletsList,
  emiOptions,
  jupsayMetadataMap: [
    { code: 'HDFC', currencies: [] },
    { code: 'ICICI', currencies: [] },
    { code: 'MPGS', currencies: ['INR', 'USD', 'EUR', 'CAD', 'MYR', 'OMR', 'SGD', 'GBP', 'AED', 'QAR'] },
  ],
};

const isTest = settings.environment === 'development' || settings.environment === 'staging';

export const environment = isTest ? test : production;
