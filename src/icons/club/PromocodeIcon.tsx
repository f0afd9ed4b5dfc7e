import { CreateIcon } from '../CreateIcon';
import { Circle, G, Path } from '../vector';

export const PromocodeIcon = CreateIcon(
  <>
    <Circle cx="13" cy="13" r="13" fill="#FEF4E8" />
    <G fill="none" stroke="#F7941D" strokeWidth="1.2" strokeLinejoin="round" transform="rotate(-25 13 13)">
      <Path d="M7 9h12a1 1 0 0 1 1 1v1.3a1.7 1.7 0 0 0 0 3.4V16a1 1 0 0 1-1 1H7a1 1 0 0 1-1-1v-1.3a1.7 1.7 0 0 0 0-3.4V10a1 1 0 0 1 1-1" />
      <Path d="M15.5 9.6v6.8" strokeDasharray="1.4 1.3" />
    </G>
  </>,
);
