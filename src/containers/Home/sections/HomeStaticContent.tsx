export const HomeStaticContent = () => null;
