/*
 * Draws the marks of social networks and app stores. The network marks share a 30 by 30 view box
 * filled to its edges by a coloured disc; the store marks have 18 by 18 units and no disc, so
 * whatever lies behind them shows through.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path, Rect } from '#/icons/vector';

export const FacebookPicture = CreateIcon(
  <>
    <Circle cx="15" cy="15" r="15" fill="#3b5998" />
    <Path
      d="M13 26V16.5h-3V13h3v-2.5C13 7.4 14.7 6 17.4 6H20v3.4h-1.6c-1.3 0-1.7.5-1.7 1.6v2h3.2l-.5 3.5h-2.7V26z"
      fill="#fff"
    />
  </>,
  '0 0 30 30',
);

export const TwitterPicture = CreateIcon(
  <>
    <Circle cx="15" cy="15" r="15" fill="#1d9bf0" />
    <Path
      d="M7 9q4 4.5 8 4.3c-.7-4 4.2-6.3 7-3.3l2.5-.8-1.5 2.3 2-.5-2 2.2C23 20 17.5 23.5 12 23c-2.2-.1-4.2-.8-6-2q3 .1 5-1.5-3-.4-3.8-3l1.7-.1Q6 15 6 12l1.6.6Q5.5 11 7 9"
      fill="#fff"
    />
  </>,
  '0 0 30 30',
);

/**
 * The dot of the i is a circle of its own, centred on x 10 like the stem below it, which spans 8.5
 * to 11.5.
 */
export const LinkedInPicture = CreateIcon(
  <>
    <Circle cx="15" cy="15" r="15" fill="#0a66c2" />
    <Path
      d="M8.5 12.5h3V22h-3zm5 0h2.9v1.3q1-1.6 3.1-1.6 3.5 0 3.5 4.3V22h-3v-5q0-2.2-1.6-2.2-1.9 0-1.9 2.4V22h-3z"
      fill="#fff"
    />
    <Circle cx="10" cy="9.5" r="1.7" fill="#fff" />
  </>,
  '0 0 30 30',
);

export const InstagramPicture = CreateIcon(
  <>
    <Circle cx="15" cy="15" r="15" fill="#d6336c" />
    <Rect x="7.5" y="7.5" width="15" height="15" rx="4.5" fill="none" stroke="#fff" strokeWidth="2" />
    <Circle cx="15" cy="15" r="3.6" fill="none" stroke="#fff" strokeWidth="2" />
    <Circle cx="19.4" cy="10.6" r="1.2" fill="#fff" />
  </>,
  '0 0 30 30',
);

/**
 * The triangle is no hole: it is painted in the disc's red, so both fills have to change together.
 */
export const YoutubePicture = CreateIcon(
  <>
    <Circle cx="15" cy="15" r="15" fill="#e62117" />
    <Path
      d="M10 9h10a3.5 3.5 0 0 1 3.5 3.5v5A3.5 3.5 0 0 1 20 21H10a3.5 3.5 0 0 1-3.5-3.5v-5A3.5 3.5 0 0 1 10 9"
      fill="#fff"
    />
    <Path d="m13.2 12 5 3-5 3z" fill="#e62117" />
  </>,
  '0 0 30 30',
);

/**
 * The handset repeats the disc's green on the white bubble, and must keep the same colour to look
 * cut out.
 */
export const WhatsappPicture = CreateIcon(
  <>
    <Circle cx="15" cy="15" r="15" fill="#25a45a" />
    <Path d="M15.2 6.5a8.3 8.3 0 1 1-4 15.6L7 23.2l1.2-4a8.3 8.3 0 0 1 7-12.7" fill="#fff" />
    <Path
      d="M12.4 10.3c.7-.2 1 0 1.3.8l.5 1.3q.2.5-.8 1.5 1 2.2 3.2 3.1 1-1.2 1.4-1l1.7.9q.6.3.3 1.2-.7 1.6-2.6 1.5c-3.4-.3-6.3-3.4-6.5-6.3q.1-2.4 1.5-3"
      fill="#25a45a"
    />
  </>,
  '0 0 30 30',
);

/**
 * White lines are all there is, so it needs a darker ground to be seen.
 */
export const AppStorePicture = CreateIcon(
  <Path
    d="m11 3-6 10.5M7.5 4.5l5.3 9M3 11h9m2 0h1.5"
    fill="none"
    stroke="#fff"
    strokeWidth="2"
    strokeLinecap="round"
  />,
  '0 0 18 18',
);

/**
 * The four pieces meet at 10.2 9. Moving that point means changing every path, or gaps appear
 * between the colours.
 */
export const PlayStorePicture = CreateIcon(
  <>
    <Path d="M3 2v14l7.2-7z" fill="#1a8f9c" />
    <Path d="m3 2 7.2 7 2.5-2.4z" fill="#1caf5e" />
    <Path d="m3 16 7.2-7 2.5 2.4z" fill="#c30b12" />
    <Path d="M12.7 6.6 16.5 9l-3.8 2.4L10.2 9z" fill="#ffcf06" />
  </>,
  '0 0 18 18',
);
