import type { AddonsFlow } from '../types';

/** The booking is made and paid; what is added now comes on top. */
export const isAfterSale = ({ flow }: AddonsFlow) => flow === 'webCheckInFlow' || flow === 'tripDetailsFlow';
