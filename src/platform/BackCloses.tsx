/** On phones the dialogs themselves answer the back button. */
export const BackCloses = (_: { onBack: () => void }) => null;
