import { createContext } from 'react';

/** What the Enter key does in the text fields of a page: the same as the button below them. */
export const SubmitContext = createContext<(() => void) | undefined>(undefined);
