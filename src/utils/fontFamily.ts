export const fontFamily = {
  encodeSans: 'Roboto',
  roboto: 'Roboto',
  sourceSans: 'System',
} as const;
