/**
 * NaN makes every `<` or `>` check against a model number false.
 */
export const getiPhoneVersion = () => Number.NaN;
