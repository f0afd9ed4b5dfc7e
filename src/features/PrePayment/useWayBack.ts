import { useContext } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigation } from '#/platform/navigation';
import { passBackToSdk } from '#/platform/paymentSdk';
import { MetaInfoContext } from '#/utils/appContexts';
import { EMPTY } from '#/utils/empty';
import { trackClickEventOnPrepaymentPage } from './analytics';
import { leaveWithoutPromocode } from './model/benefits/actions';
import { leavesWithPage } from './model/benefits/rules/promoCodes';
import { wayBack } from './model/rules/wayBack';
import { selectPrePayment } from './model/selectors';
import type { Sale } from './model/types';

/** The steps before the payment show the price without a code that belongs to it. */
export function useWayBack(sale: Sale) {
  const dispatch = useDispatch();
  const metaInfo = useContext(MetaInfoContext);
  const state = useSelector(selectPrePayment);
  return () => {
    if (passBackToSdk()) return;
    trackClickEventOnPrepaymentPage('Back Button');
    const nextPage = wayBack(sale, navigation.location().state ?? EMPTY);
    if (leavesWithPage(sale.booking, state, metaInfo)) dispatch(leaveWithoutPromocode(nextPage));
    else navigation.backTo(nextPage);
  };
}
