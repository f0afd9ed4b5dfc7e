export const SpinTeaser = () => null;
