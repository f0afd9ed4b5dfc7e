/*
 * Lists the saved cards, each in a gateway form of its own that carries the card's token and a
 * frame for the code. All forms stay mounted; choosing a card decides whose submit a press returns
 * as start.
 */
import { useRef } from 'react';
import { CardFieldFrame, CardForm, type CardFormHandle } from '../gateway/CardForm.web';
import { useWayOfPaying } from '../wayOfPaying';
import { SavedCardRow } from './SavedCardRow';
import { summaryOf, useSavedCards } from './useSavedCards';

const fields = { security_code: { title: 'CVV', placeholder: 'CVV' } };

/** Saved cards, each with a field of the gateway's for its security code. */
export function SavedCards() {
  const { savedCards, chosen, choose } = useSavedCards();
  // Handles by card token, so that a press finds the form of the chosen card. React sets an entry
  // to null when its form unmounts.
  const forms = useRef<Record<string, CardFormHandle | null>>({});

  const pay = () => {
    // This press is registered only while a card is chosen, so a missing form is an error and not
    // a state to report.
    const form = chosen && forms.current[chosen.card_token];
    if (!form) throw new Error('The form of the saved card is gone');
    return { ...summaryOf(chosen), start: form.submit };
  };
  useWayOfPaying('saved-cards', chosen && pay);

  return savedCards.map((card, index) => {
    const { card_token, card_isin = '', card_brand = '' } = card;
    return (
      <CardForm
        key={card_token}
        id={`saved-card-${index}`}
        fields={fields}
        entries={{ card_token, card_isin }}
        ref={(form) => {
          forms.current[card_token] = form;
        }}
      >
        <SavedCardRow card={card} isChosen={card === chosen} onChoose={() => choose(card_token)}>
          {/* The gateway reads off the brand how long the code is. */}
          <span className={card_brand.toLowerCase()} />
          <CardFieldFrame field="security_code" />
        </SavedCardRow>
      </CardForm>
    );
  });
}
