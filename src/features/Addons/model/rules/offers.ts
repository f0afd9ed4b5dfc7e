import type { LoadedAddons } from '../types';

/** While they are missing, nobody can tell what is sold out. */
export const hasOffers = ({ availableSSRs }: Pick<LoadedAddons, 'availableSSRs'>) =>
  Object.keys(availableSSRs).length > 0;
