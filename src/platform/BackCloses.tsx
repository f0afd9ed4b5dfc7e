/** On phones, dialogs and page headers answer the back button themselves. */
export const BackCloses = (_: { onBack: () => void }) => null;
