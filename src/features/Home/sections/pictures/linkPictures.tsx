/*
 * Draws small pictures of 60 by 49 units, with back parts written before front ones. Several
 * shapes often share one path: after a z, a relative m counts from the start of the shape just
 * closed, so moving the first shape moves those that follow it.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path, Rect } from '#/icons/vector';

/**
 * The two arrows are one open stroke with a single barb each, hence fill none. The disc follows
 * the calendar so that it covers its corner.
 */
export const ChangeAssistPicture = CreateIcon(
  <>
    <Rect x="4" y="8" width="38" height="36" rx="5" fill="#fff" stroke="#810005" strokeWidth="2" />
    <Path d="M4 13a5 5 0 0 1 5-5h28a5 5 0 0 1 5 5v6H4z" fill="#c30b12" />
    <Path d="M12 4h3v9h-3zm19 0h3v9h-3z" fill="#810005" />
    <Path d="M10 25h6v5h-6zm10 0h6v5h-6zm-10 9h6v5h-6z" fill="#ffd9a8" />
    <Circle cx="43" cy="34" r="14" fill="#f7941d" />
    <Path
      d="M35 30h14l-4-4m6 12H37l4 4"
      fill="none"
      stroke="#fff"
      strokeWidth="2.6"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
  '0 0 60 49',
);

/**
 * The ribbons mirror each other about x 30, the middle of the medal, which is painted over their
 * upper ends.
 */
export const ClubPicture = CreateIcon(
  <>
    <Path d="M20 27 12 47l9-3 5 5 7-18zm20 0 8 20-9-3-5 5-7-18z" fill="#c30b12" />
    <Circle cx="30" cy="19" r="18" fill="#ffcf06" />
    <Circle cx="30" cy="19" r="14" fill="#f7941d" />
    <Path d="m30 8.5 3.2 6.7 7.3 1-5.3 5.1 1.3 7.3-6.5-3.5-6.5 3.5 1.3-7.3-5.3-5.1 7.3-1z" fill="#fff" />
  </>,
  '0 0 60 49',
);

/**
 * The rear card is only the rim that shows: its inner edge lies at x 52 and y 13, one unit off the
 * front card, which leaves a thin gap between them.
 */
export const CreditCardPicture = CreateIcon(
  <>
    <Path d="M14 8h40a5 5 0 0 1 5 5v25a5 5 0 0 1-5 5h-2V18a5 5 0 0 0-5-5H9a5 5 0 0 1 5-5" fill="#f7941d" />
    <Rect x="2" y="14" width="49" height="32" rx="5" fill="#c30b12" />
    <Path d="M2 20h49v6H2z" fill="#5b0a0c" />
    <Rect x="7" y="30" width="10" height="8" rx="2" fill="#ffcf06" />
    <Path d="M22 32h14v2H22zm0 5h9v2h-9z" fill="#ffd5d6" />
    <Path
      d="M41 31a9 9 0 0 1 0 10m4-13a14 14 0 0 1 0 16"
      fill="none"
      stroke="#ffcf06"
      strokeWidth="2"
      strokeLinecap="round"
    />
  </>,
  '0 0 60 49',
);

/**
 * The light squares repeat every 10 units from x 8 to 48 and have the height of the dark band, so
 * the two must move together. The wheels come last to cover the lower edge of the body.
 */
export const TaxiPicture = CreateIcon(
  <>
    <Path d="M24 8h12v5H24z" fill="#33414f" />
    <Path
      d="M17 13h24a5 5 0 0 1 4.4 2.6L50 24l5 1.5a4 4 0 0 1 3 3.9V38a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2v-9a5 5 0 0 1 4-4.9l3-.6 4-7.8A5 5 0 0 1 17 13"
      fill="#ffcf06"
    />
    <Path d="M18 16h10v9H13l3.5-7.5A3 3 0 0 1 18 16m13 0h9a3 3 0 0 1 2.6 1.5L46.5 25H31z" fill="#9fd6e8" />
    <Path d="M2 31h56v3H2z" fill="#33414f" />
    <Path d="M8 31h5v3H8zm10 0h5v3h-5zm10 0h5v3h-5zm10 0h5v3h-5zm10 0h5v3h-5z" fill="#fff" />
    <Circle cx="15" cy="40" r="6.5" fill="#33414f" />
    <Circle cx="45" cy="40" r="6.5" fill="#33414f" />
    <Circle cx="15" cy="40" r="2.6" fill="#ccd3da" />
    <Circle cx="45" cy="40" r="2.6" fill="#ccd3da" />
  </>,
  '0 0 60 49',
);

/**
 * The tilted sheet goes first and shows only where it sticks out behind the booklet. The globe's
 * curves meet its circle at 26 10 and 26 28.
 */
export const VisaPicture = CreateIcon(
  <>
    <Path d="m24 3 27 5a3 3 0 0 1 2.4 3.5L47.5 43a3 3 0 0 1-3.5 2.4L32 43z" fill="#9fd6e8" />
    <Rect x="10" y="2" width="32" height="45" rx="4" fill="#810005" />
    <Circle cx="26" cy="19" r="9" fill="none" stroke="#ffcf06" strokeWidth="1.8" />
    <Path d="M26 10c-6 5-6 13 0 18 6-5 6-13 0-18M17 19h18" fill="none" stroke="#ffcf06" strokeWidth="1.8" />
    <Path d="M17 34h18v2.5H17zm3 5h12v2.5H20z" fill="#ffcf06" />
  </>,
  '0 0 60 49',
);

/**
 * The eight steps of the torn edge add up to 34 units (4 × 4.3 + 4 × 4.2), from x 46 back to 12.
 * With another sum, the closing line would make the left side slant.
 */
export const GstPicture = CreateIcon(
  <>
    <Path
      d="M12 2h26l8 8v37l-4.3-3-4.2 3-4.2-3-4.3 3-4.3-3-4.2 3-4.2-3-4.3 3z"
      fill="#fff"
      stroke="#810005"
      strokeWidth="2"
      strokeLinejoin="round"
    />
    <Path d="M38 2v8h8z" fill="#ffd9a8" stroke="#810005" strokeWidth="2" strokeLinejoin="round" />
    <Path d="M18 10h13v2.5H18zm0 7h22v2.5H18zm0 7h12v2.5H18zm0 7h10v2.5H18z" fill="#c9b7b7" />
    <Circle cx="43" cy="32" r="12" fill="#c30b12" />
    <Path
      d="M38 26h10v2h-3.2c.5.6.8 1.2.9 2H48v2h-2.3c-.5 2.2-2.2 3.5-4.6 3.7l4.7 4.8H43l-5-5.2V34h2.5c1.6 0 2.6-.7 3-2H38v-2h5.5c-.4-1.3-1.4-2-3-2H38z"
      fill="#fff"
    />
  </>,
  '0 0 60 49',
);
