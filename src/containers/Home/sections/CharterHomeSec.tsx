export const CharterHomeSec = () => null;
