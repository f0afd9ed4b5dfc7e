import { createContext, type ReactNode } from 'react';

/** The app's toasts, for dialogs to show too: on phones a dialog covers everything that stands outside of it. */
export const ToastsContext = createContext<ReactNode>(null);
