import { createContext } from 'react';

/** Whether the page is kept out of sight, behind another one: dialogs would show all the same. */
export const HiddenPageContext = createContext(false);
