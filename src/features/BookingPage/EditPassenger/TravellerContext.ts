import { createContext, useContext } from 'react';
import type { Passenger } from '#/types/booking';
import type { TravellerForm, TravellerMessages } from '../model/types';

/** The form of one traveller, for its sections to share. */
interface TravellerPageContent {
  readonly passenger: Passenger;
  readonly form: TravellerForm;
  readonly enter: (entries: Partial<TravellerForm>) => void;
  readonly messages: TravellerMessages;
  /** The names on the booking are final. */
  readonly isLocked: boolean;
}

export const TravellerContext = createContext<TravellerPageContent | undefined>(undefined);

export function useTraveller() {
  const traveller = useContext(TravellerContext);
  if (!traveller) throw new Error('A traveller’s details show inside their form only.');
  return traveller;
}
