import type { ReactNode } from 'react';

/** Samples side by side, each at least so many pixels wide where the window has them. */
export const Samples = ({ width, children }: { width: number; children: ReactNode }) => (
  <div style={{ display: 'grid', gridTemplateColumns: `repeat(auto-fit, minmax(min(100%, ${width}px), 1fr))` }}>
    {children}
  </div>
);

export const Sample = ({ title, children }: { title: string; children: ReactNode }) => (
  <section>
    <h2>{title}</h2>
    {children}
  </section>
);
