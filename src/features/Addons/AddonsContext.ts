import { createContext, useContext } from 'react';
import { useSelector } from 'react-redux';
import { selectLoadedAddons } from './model/selectors';
import type { AddonsFlow } from './model/types';

/** The flow in which the page was opened, and where its list lies: "/booking/addons". */
interface AddonsPageFlow extends AddonsFlow {
  readonly listPath: string;
}

export const AddonsContext = createContext<AddonsPageFlow>({ flow: 'bookingFlow', checkinJourneys: [], listPath: '' });

/** The add-ons with their booking: what stands below the page is drawn only once there is one. */
export function useAddons() {
  const addons = useSelector(selectLoadedAddons);
  if (!addons) throw new Error('The add-ons are not loaded.');
  return addons;
}

export const useAddonsFlow = () => useContext(AddonsContext);
