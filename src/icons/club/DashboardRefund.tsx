import { CreateIcon } from '../CreateIcon';
import { G, Path } from '../vector';

export const DashboardRefund = CreateIcon(
  <G fill="none" stroke="#FFF" strokeWidth="2" strokeLinecap="round" strokeLinejoin="round">
    <Path d="M5.3 8A14 14 0 1 1 16 31m3.5-3.5L16 31l3.5 3.5m-8-24H21m-9.5 4H21m-9.5-4H14a4 4 0 0 1 0 8h-2.5l7 6.5" />
  </G>,
  '0 0 32 36',
);
