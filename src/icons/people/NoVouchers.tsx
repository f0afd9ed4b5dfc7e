import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';

export const NoVouchers = CreateIcon(
  <>
    <Circle cx="40" cy="40" r="40" fill="#E2E2E2" />
    <Path d="m17.13 46.24 31.11-31.11h5.66v5.66h5.66v5.65h5.65v5.66h5.66v5.66L39.76 68.87z" fill="#A2A2A2" />
  </>,
);
