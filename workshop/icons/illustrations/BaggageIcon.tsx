/*
 * Draws a grey suitcase with a hollow handle on a pale disc.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

/**
 * The case's outline cuts in from both sides between y 12.8 and 13.8, and the part left standing
 * from x 11 to 14 joins the two halves like a clasp.
 */
export const BaggageIcon = CreateIcon(
  <>
    <Circle cx="12.5" cy="12.5" r="12.5" fill="#F2F2F2" />
    <Path
      d="M9.35 9V7.5a1.45 1.45 0 0 1 1.45-1.45h3.4a1.45 1.45 0 0 1 1.45 1.45V9H18a1.5 1.5 0 0 1 1.5 1.5v2.3H14v1h5.5V17a1.5 1.5 0 0 1-1.5 1.5H7A1.5 1.5 0 0 1 5.5 17v-3.2H11v-1H5.5v-2.3A1.5 1.5 0 0 1 7 9zm1.3 0h3.7V7.5a.15.15 0 0 0-.15-.15h-3.4a.15.15 0 0 0-.15.15z"
      fill="#A8A8A8"
    />
  </>,
  '0 0 25 25',
);
