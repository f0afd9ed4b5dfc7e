import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { CardSummary } from '#/types/payment';
import { selectPrePayment } from '../model/selectors';

/** What the payment may know of a card. Its token goes to the gateway alone. */
export const summaryOf = ({ bank, card_brand, card_type, card_isin }: CardSummary): CardSummary => ({
  bank,
  card_brand,
  card_type,
  card_isin,
});

/** The cards that the member keeps at the gateway, and the one that is to pay. */
export function useSavedCards() {
  const { savedCards } = useSelector(selectPrePayment);
  const [token, setToken] = useState<string>();
  return { savedCards, chosen: savedCards.find(({ card_token }) => card_token === token), choose: setToken };
}
