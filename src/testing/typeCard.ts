/*
 * Simulates typing into a form that the test must already have rendered.
 */
import { fireEvent, screen } from '@testing-library/react-native';

export const GOOD_CARD = '4111111111111111';

/** Fills in the card of the payment page. */
export function typeCard(cardNumber = GOOD_CARD) {
  const entries = { cardNumber, nameOnCard: 'Priya Sharma', expiryMonth: '08', expiryYear: '2031', cvv: '123' };
  for (const [field, text] of Object.entries(entries)) {
    // Throws unless exactly one element has the ID, such as "new-card-cvv" for `cvv`.
    fireEvent.changeText(screen.getByTestId(`new-card-${field}`), text);
  }
}
