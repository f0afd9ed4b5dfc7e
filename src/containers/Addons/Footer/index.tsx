import { useSelector, useStore } from 'react-redux';
import { useLocation } from 'react-router';
import { FareBreakUpFooter } from '#/AppComponents/PriceFooter';
import type { AppState } from '#/containers/App/model/appState';
import { makeSelectCurrentUserInfo } from '#/containers/App/model/selectors';
import { navigation } from '#/platform/navigation';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { useAddons, useAddonsRoad } from '../AddonsContext';
import { syncAddonsWithBooking } from '../model/actions';
import { chosenPrices } from '../model/chosenPrices';
import { selectLoadedAddons } from '../model/selectors';
import { findAddonRoute } from '../routes';

const selectCurrentUserInfo = makeSelectCurrentUserInfo();

/** What the trip costs with all that is chosen, and the way on. */
export function AddonsFooter() {
  const store = useStore<AppState>();
  const addons = useAddons();
  const { listPath, ...road } = useAddonsRoad();
  const { next, path } = findAddonRoute(listPath, useLocation().pathname);

  const goOn = () => {
    const current = selectLoadedAddons(store.getState());
    if (!current || current.loading.booking) return;
    const { amountToPay } = getFareBreakUp(current.currentBooking, chosenPrices(current));
    store.dispatch(syncAddonsWithBooking({ ...road, ssrAmountToPay: amountToPay }));
  };

  return (
    <FareBreakUpFooter
      currentBooking={addons.currentBooking}
      choices={chosenPrices(addons)}
      modificationFlow={road.flow === 'modificationFlow'}
      currentUserInfo={useSelector(selectCurrentUserInfo)}
      currencyConversionDataToINR={addons.currencyConversionDataToINR}
      actionText={next.text}
      actionSubText={next.subText}
      navigateTo={path ? () => navigation.push(listPath) : goOn}
    />
  );
}
