import type { ReactNode } from 'react';

/** A browser keeps its page clear of keyboard and bars. */
export const PhoneWindow = ({ children }: { children: ReactNode }) => children;
