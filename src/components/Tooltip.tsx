import type { TooltipProps } from './tooltipProps';

/** Without a pointer to hover with, there is only what the tooltip belongs to. */
export const Tooltip = ({ children }: TooltipProps) => children;
