/*
 * Strokes a white rupee sign inside a partial ring that ends in an arrowhead, all in one path.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { G, Path } from '#/icons/vector';

export const DashboardRefund = CreateIcon(
  <G fill="none" stroke="#FFF" strokeWidth="2" strokeLinecap="round" strokeLinejoin="round">
    <Path d="M3.8 8a14 14 0 1 1 10.7 23m3.5-3.5L14.5 31l3.5 3.5m-8-24h9.5m-9.5 4h9.5m-9.5-4h2.5a4 4 0 0 1 0 8H10l7 6.5" />
  </G>,
  '0 0 32 36',
);
