import { notice } from './errorItem';

/** Whether any field of a form has a message. */
export const hasMessages = (messages: object) => Object.values(messages).some(Boolean);

export const BIRTHDAY_MISSING = 'Please enter date of birth';
export const EXPIRY_MISSING = 'Please enter expiry date';

const refuseTyping = (description: string) =>
  notice('dont_accept_symbol_numeric', description, { title: 'Field not allowed' });

export const onlyLetters = refuseTyping('Only alphabets and spaces are allowed');
export const onlyDigits = refuseTyping('Characters or Special characters not allowed');
