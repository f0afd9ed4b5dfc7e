export const ImportantLinks = () => null;
