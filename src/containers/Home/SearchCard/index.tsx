export const SearchCard = () => null;
