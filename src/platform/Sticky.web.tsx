import type { ReactNode } from 'react';

type Props = {
  children: ReactNode;
  /** Kept free above while it sticks. */
  offsetTop?: number;
  /** Kept free below: what is higher than the rest of the window then scrolls on its own. */
  offsetBottom?: number;
};

/** Stays in sight while the page beside it scrolls. */
export const Sticky = ({ children, offsetTop = 0, offsetBottom }: Props) => (
  <div
    style={{
      position: 'sticky',
      top: offsetTop,
      display: 'flex',
      flexDirection: 'column',
      ...(offsetBottom !== undefined && {
        maxHeight: `calc(100vh - ${offsetTop + offsetBottom}px)`,
        overflowY: 'auto',
      }),
    }}
  >
    {children}
  </div>
);
