import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';

export const CreditShellIcon = CreateIcon(
  <>
    <Circle cx="13" cy="13" r="13" fill="#FEF4E8" />
    <Path
      d="M18.4 8A1.6 1.6 0 0 1 20 9.6v6.8a1.6 1.6 0 0 1-1.6 1.6H7.6A1.6 1.6 0 0 1 6 16.4V9.6A1.6 1.6 0 0 1 7.6 8zm-8.3 2.15H8.3a.55.55 0 1 0 0 1.1h1.8a.55.55 0 0 0 0-1.1m3.4 0h-1.8a.55.55 0 1 0 0 1.1h1.8a.55.55 0 1 0 0-1.1m2.7 5.15a1 1 0 1 0 2 0 1 1 0 1 0-2 0"
      fill="#F7941D"
    />
  </>,
  '0 0 26 26',
);
