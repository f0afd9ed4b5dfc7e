/*
 * Paints the shared giftBox path in white on a disc with a gold gradient. The circle finds the
 * gradient by id, so the id and the url reference must change together.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Defs, G, LinearGradient, Path, Stop } from '#/icons/vector';

import { giftBox } from './shapes';

export const FreeToJoin = CreateIcon(
  <G fill="none">
    <Defs>
      <LinearGradient id="FreeToJoin-gold" x1="18.4%" y1="50%" x2="83.153%" y2="73.384%">
        <Stop offset="0" stopColor="#E1C16F" />
        <Stop offset="1" stopColor="#CB9F41" />
      </LinearGradient>
    </Defs>
    <Circle cx="15" cy="15" r="15" fill="url(#FreeToJoin-gold)" />
    <Path d={giftBox} fill="#FFF" transform="translate(8 7.8)" />
  </G>,
  '0 0 30 30',
);
