import type { ReactNode } from 'react';

/** Stays in sight while the page beside it scrolls. */
export const StickyColumn = ({ children }: { children: ReactNode }) => (
  <div style={{ position: 'sticky', top: 0, display: 'flex', flexDirection: 'column' }}>{children}</div>
);
