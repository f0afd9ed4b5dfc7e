import type { TripFlow } from '#/types/flow';
import { REBOOK } from '../constants';

export const flowOfSearch = ({ flow }: { readonly flow?: string }): TripFlow =>
  flow === REBOOK ? 'modificationFlow' : 'bookingFlow';
