/*
 * Turns the gateway's latest events about the card fields into the message for each, or undefined
 * where there is nothing to say. An absent or empty field is asked for, and a filled one that is
 * not valid is refused.
 */
import type { CardField, CardFieldEvent } from '../gateway/bindForm.web';
import { ask, refuse } from '../model/rules/fieldMessage';

export type CardEvents = Partial<Record<CardField, CardFieldEvent>>;

const isMissing = (event?: CardFieldEvent) => !event || event.empty;

export const numberMessage = ({ card_number: number }: CardEvents) => {
  if (isMissing(number)) return ask('Please enter card number');
  return number?.valid ? undefined : refuse('Please enter a valid card');
};

export const nameMessage = ({ name_on_card: name }: CardEvents) => {
  if (isMissing(name)) return ask('Please enter name');
  return name?.valid ? undefined : refuse('Please enter a valid name');
};

/** Of the security code the gateway tells no more than whether it is whole. */
export function codeMessage({ security_code: code }: CardEvents) {
  // A code without any event yet gives no message, unlike the number and the name.
  if (!code || (code.valid && !code.empty)) return undefined;
  return code.empty ? ask('Please enter CVV') : refuse('Please enter a valid CVV');
}

/** The two fields are judged together once both are there. */
export function expiryMessage({ card_exp_month: month, card_exp_year: year }: CardEvents, isExpiryValid: boolean) {
  // An invalid month is refused at once, even while the year is still missing.
  if (!isMissing(month) && !month?.valid) return refuse('Invalid expiry');
  if (isMissing(month) || isMissing(year)) return ask('Please enter expiry');
  return isExpiryValid ? undefined : refuse('Invalid expiry');
}
