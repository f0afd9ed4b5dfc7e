import type { ReactNode } from 'react';

export type TooltipProps = {
  /** What the tooltip belongs to. */
  children?: ReactNode;
  content?: ReactNode;
  position?: 'top' | 'left' | 'right' | 'bottom';
};
