import { clientConfig } from '#/clientConfig';

/** What is typed of the traveller's address at a UPI provider. */
interface UpiEntries {
  readonly provider: string;
  /** What stands before the provider's handle, or the whole address. */
  readonly name: string;
  readonly handle: string;
  /** The whole address, at any other provider. */
  readonly ownAddress: string;
}

const { upiProviders } = clientConfig;

/** Where the provider gives out addresses; others have none here, and the traveller types the whole address. */
export const handlesOf = (provider: string) =>
  upiProviders.find(({ id }) => id === provider)?.pspBanks.map(({ handle }) => handle) ?? [];

export const chooseProvider = (entries: UpiEntries, provider: string): UpiEntries => ({
  ...entries,
  provider,
  handle: handlesOf(provider)[0] ?? entries.handle,
});

export const noUpiEntries = chooseProvider(
  { provider: '', name: '', handle: '', ownAddress: '' },
  upiProviders[0]?.id ?? '',
);

/** Empty until something is typed. */
export function upiAddress({ provider, name, handle, ownAddress }: UpiEntries) {
  if (handlesOf(provider).length === 0) return ownAddress;
  return !name || name.includes('@') ? name : name + handle;
}
