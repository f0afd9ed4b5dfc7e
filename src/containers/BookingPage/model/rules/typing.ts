import { ErrorItem } from '#/utils/errorItem';

const refuse = (description: string) =>
  new ErrorItem({
    id: 'dont_accept_symbol_numeric',
    status: 400,
    title: 'Field not allowed',
    description,
    action: 'DISMISS',
    duration: 5000,
  });

const onlyLetters = refuse('Only alphabets and spaces are allowed');
const onlyDigits = refuse('Characters or Special characters not allowed');

/** Why a text can't stand in a name, if it can't. */
export const findNameRefusal = (text: string) => (/^[A-Za-z ]*$/.test(text) ? undefined : onlyLetters);

export const findNumberRefusal = (text: string) => (/^[0-9]*$/.test(text) ? undefined : onlyDigits);
