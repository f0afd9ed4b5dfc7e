import type { ReactNode } from 'react';

export type TooltipProps = {
  /** What the tooltip belongs to. */
  children?: ReactNode;
  content?: ReactNode;
  trigger?: 'onHover' | 'onClick';
  position?: 'top' | 'left' | 'right' | 'bottom';
  arrowColor?: string;
};
