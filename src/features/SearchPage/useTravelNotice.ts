import { useContext, useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '#/features/App/model/appState';
import { MetaInfoContext } from '#/utils/appContexts';
import { searchedFlights } from './model/rules/searchedFlights';
import { findTravelNotice } from './model/rules/travelNotice';
import type { SearchFromUrl } from './model/searchFromUrl';

/** Opens the notice for every search whose stations have one. It stays until the traveller has agreed. */
export function useTravelNotice(search: SearchFromUrl) {
  const store = useStore<AppState>();
  const metaInfo = useContext(MetaInfoContext);
  const [isOpen, setIsOpen] = useState(false);
  const hasNotice = metaInfo.modalForDubaiFlight?.enable === true && findTravelNotice(metaInfo, search) !== undefined;

  useEffect(() => {
    if (hasNotice && !store.getState().app.modifyDrawerState) setIsOpen(true);
  }, [hasNotice, searchedFlights(search)]);

  return [hasNotice && isOpen, setIsOpen] as const;
}
