/** Enough of it to be recognised by its owner. */
export const maskNumber = (number: string) => number.replace(/.(?=.{4})/g, 'X');
