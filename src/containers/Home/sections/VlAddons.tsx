export const VlAddons = () => null;
