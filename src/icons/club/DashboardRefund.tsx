import { CreateIcon } from '../CreateIcon';
import { G, Path } from '../vector';

export const DashboardRefund = CreateIcon(
  <G fill="none" stroke="#FFF" strokeWidth="2" strokeLinecap="round" strokeLinejoin="round">
    <Path d="M9.5 5.6A14.5 14.5 0 1 1 17 32.5m3.5-3.7-3.7 3.7 3.7 2.6" />
    <Path d="M11.5 11.5h10m-10 4h10m-10-4H14a4 4 0 0 1 0 8h-2.5l7 6.5" />
  </G>,
  '0 0 32 36',
);
