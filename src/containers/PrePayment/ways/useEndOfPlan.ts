import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { addError } from '#/containers/App/model/actions';
import type { AppState } from '#/containers/App/model/appState';
import { chooseEmiPlan } from '../model/actions';
import { isWholePlan } from '../model/rules/emi';
import { emiEnded } from '../model/rules/messages';
import { selectPrePayment } from '../model/selectors';

/** A code may rule out instalments after they were chosen: nobody pays in a way that the page doesn't show. */
export function useEndOfPlan(hasPlans: boolean) {
  const dispatch = useDispatch();
  const store = useStore<AppState>();
  useEffect(() => {
    if (hasPlans || !isWholePlan(selectPrePayment(store.getState()).emiPlan)) return;
    dispatch(chooseEmiPlan({}));
    dispatch(addError(emiEnded));
  }, [hasPlans]);
}
