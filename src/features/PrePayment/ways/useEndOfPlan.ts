import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { addError } from '#/features/App/model/actions';
import { chooseEmiPlan } from '../model/actions';
import { emiAmount, isWholePlan, reachesMinimum } from '../model/rules/emi';
import { emiAmountTooLow, emiEnded } from '../model/rules/messages';
import { selectPrePayment, selectSale } from '../model/selectors';

/** What speaks against the chosen instalments by now: a code rules them out, or a benefit leaves too little for them. */
function useObstacle(hasPlans: boolean) {
  const { emiPlan } = useSelector(selectPrePayment);
  const sale = useSelector(selectSale);
  if (!sale || !isWholePlan(emiPlan)) return undefined;
  if (!hasPlans) return emiEnded;
  return reachesMinimum(emiPlan.bankCode, emiAmount(sale)) ? undefined : emiAmountTooLow;
}

/** Nobody pays in a way that the page doesn't offer any more. */
export function useEndOfPlan(hasPlans: boolean) {
  const dispatch = useDispatch();
  const obstacle = useObstacle(hasPlans);
  useEffect(() => {
    if (!obstacle) return;
    dispatch(chooseEmiPlan({}));
    dispatch(addError(obstacle));
  }, [obstacle]);
}
