import type { clientConfig as ClientConfig } from '..';

function configOf(environment?: string) {
  if (environment) process.env.EXPO_PUBLIC_ENVIRONMENT = environment;
  else delete process.env.EXPO_PUBLIC_ENVIRONMENT;
  let config: typeof ClientConfig | undefined;
  jest.isolateModules(() => {
    config = require('..').clientConfig;
  });
  return config;
}

afterEach(() => delete process.env.EXPO_PUBLIC_ENVIRONMENT);

test.each([
  [undefined, 'production', 46, 2, 'MPGS', undefined],
  ['staging', 'sandbox', 47, 3, 'RAZORPAY', 'ICICI'],
])('a build for %s pays through its own accounts', (environment, juspay, banks, wallets, rupees, baht) => {
  const config = configOf(environment);
  const gatewayOf = (currency: string) =>
    config?.jupsayMetadataMap.find(({ currencies }) => currencies.includes(currency))?.code;

  expect(config?.juspayEnvironment).toBe(juspay);
  expect(config?.netbankingList).toHaveLength(banks);
  expect(config?.walletsList).toHaveLength(wallets);
  expect([gatewayOf('INR'), gatewayOf('THB')]).toEqual([rupees, baht]);
});
