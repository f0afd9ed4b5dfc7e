/*
 * Lists the saved cards and pays with the chosen one through payOnPhone, using the card's token
 * and the code typed for it. One code state serves all rows, which works because only the chosen
 * row shows its input and the code is cleared when the choice moves to another card.
 */
import { useState } from 'react';
import type { SavedCard } from '#/types/payment';
import { EntryInput } from '../entries/EntryInput';
import { endUrls, payOnPhone } from '../gateway/payOnPhone';
import { codeMissing } from '../model/rules/messages';
import type { OpenOrder } from '../model/types';
import { useWayOfPaying } from '../wayOfPaying';
import { SavedCardRow } from './SavedCardRow';
import { summaryOf, useSavedCards } from './useSavedCards';

const codeLengthOf = ({ card_brand }: SavedCard) => (card_brand === 'AMEX' ? 4 : 3);

/** Saved cards. The code of the chosen one goes from here to the payment SDK, and nowhere else. */
export function SavedCards() {
  const { savedCards, chosen, choose } = useSavedCards();
  const [code, setCode] = useState('');

  const chooseAnew = ({ card_token }: SavedCard) => {
    // Here chosen is still the card of the current render, even after this call, so the comparison
    // below tells a new choice from a second tap on the same card, which keeps the code.
    choose(card_token);
    if (card_token !== chosen?.card_token) setCode('');
  };

  // The token is split off, so the summary is made without it; it goes into the request instead.
  const pay = ({ card_token, ...card }: SavedCard) => {
    if (!code) return codeMissing;
    const request = { paymentMethod: card.card_brand, endUrls, cardToken: card_token, cardSecurityCode: code };
    return { ...summaryOf(card), start: (order: OpenOrder) => payOnPhone(order, { action: 'cardTxn', ...request }) };
  };
  useWayOfPaying('saved-cards', chosen && (() => pay(chosen)));

  return savedCards.map((card) => (
    <SavedCardRow key={card.card_token} card={card} isChosen={card === chosen} onChoose={() => chooseAnew(card)}>
      <EntryInput
        value={code}
        onChangeText={(text) => setCode(text.replace(/\D/g, '').slice(0, codeLengthOf(card)))}
        placeholder={'1234'.slice(0, codeLengthOf(card))}
        aria-label="CVV"
        keyboardType="number-pad"
        autoComplete="cc-csc"
        secureTextEntry
        testID={`saved-card-cvv-${card.card_token}`}
      />
    </SavedCardRow>
  ));
}
