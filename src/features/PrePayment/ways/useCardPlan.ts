import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { CardSummary } from '#/types/payment';
import { setTypedCard } from '../model/actions';
import { emiRefusal, isWholePlan } from '../model/rules/emi';
import { selectPrePayment } from '../model/selectors';

/** The instalments that a new card is to pay, if any, and what speaks against them. */
export function useCardPlan({ bank, card_brand, card_type, card_isin }: CardSummary) {
  const dispatch = useDispatch();
  const { emiPlan } = useSelector(selectPrePayment);

  useEffect(() => {
    dispatch(setTypedCard({ bank, card_brand, card_type, card_isin }));
    return () => void dispatch(setTypedCard({}));
  }, [bank, card_brand, card_type, card_isin]);

  return { plan: isWholePlan(emiPlan) ? emiPlan : undefined, refusal: emiRefusal(emiPlan, { bank, card_type }) };
}
