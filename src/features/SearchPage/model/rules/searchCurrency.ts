import type { SearchParams } from '#/types/search';

/** The traveller's choice, or else what is paid with where the trip begins. */
export const searchCurrency = ({ currency, origin }: Pick<SearchParams, 'currency' | 'origin'>) =>
  currency || origin.currencyCode || origin.currency || 'INR';
