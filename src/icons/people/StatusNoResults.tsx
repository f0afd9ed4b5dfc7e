import { CreateIcon } from '../CreateIcon';
import { Defs, G, LinearGradient, Path, Rect, Stop } from '../vector';

export const StatusNoResults = CreateIcon(
  <>
    <Defs>
      <LinearGradient id="StatusNoResults-sky" x1="0" y1="0" x2="1" y2="1">
        <Stop offset="0" stopColor="#4AD2F5" />
        <Stop offset="1" stopColor="#00ABE9" />
      </LinearGradient>
    </Defs>
    <Rect x="0" y="0" width="76" height="100" rx="34" fill="#E6F8FF" />
    <Rect x="10" y="10" width="56" height="80" rx="26" fill="url(#StatusNoResults-sky)" />
    <G fill="#FFF">
      <Path d="M26.29 30A7 7 0 0 1 33 25a7 7 0 0 1 6.93 6 4.5 4.5 0 0 1 4.42 5.65A2.5 2.5 0 0 1 42 40H23.5a2.5 2.5 0 0 1-2.28-3.53 5 5 0 0 1 5.07-6.46" />
      <Path d="M65.69 68a26 26 0 0 1-2.13 7H41.5a3.5 3.5 0 0 1-3.5-3.5 3.5 3.5 0 0 1 3.5-3.5H43a6 6 0 0 1 7.5-5.8A8 8 0 0 1 58 57a8 8 0 0 1 8 7.64 26 26 0 0 1-.1 1.6 8 8 0 0 1-.48 1.76z" />
    </G>
  </>,
);
