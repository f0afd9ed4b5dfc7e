export const DealsPromotions = () => null;
