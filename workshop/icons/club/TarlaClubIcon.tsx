/*
 * Paints the club emblem with a diagonal red-to-orange gradient over a pale grey background.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { clubEmblemWithTabs } from '#/icons/club/shapes';
import { Defs, G, LinearGradient, Path, Rect, Stop } from '#/icons/vector';

/**
 * The gradient's id must match the url reference in the Path fill. SVG ids are shared by the whole
 * page, so the component name in front keeps this one apart from other icons' ids.
 */
export const TarlaClubIcon = CreateIcon(
  <G fill="none">
    <Rect width="100%" height="100%" fill="#F7F7F7" />
    <Defs>
      <LinearGradient id="TarlaClubIcon-emblem" x1="0" y1="0" x2="1" y2="1">
        <Stop offset="0" stopColor="#C30B12" />
        <Stop offset="1" stopColor="#F7941D" />
      </LinearGradient>
    </Defs>
    <Path d={clubEmblemWithTabs} fill="url(#TarlaClubIcon-emblem)" />
  </G>,
);
