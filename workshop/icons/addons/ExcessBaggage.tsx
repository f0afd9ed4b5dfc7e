/*
 * Draws a suitcase in the inherited text colour over a faint cream disc. Its body is two halves:
 * the upper ends at y 13.45 and the lower starts at 14.55, leaving a 1.1-unit gap.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

export const ExcessBaggage = CreateIcon(
  <>
    <Circle cx="13" cy="13" r="13" fill="#FEF4E8" opacity="0.1" />
    <Path
      d="M9.9 9.5V7.6a1.4 1.4 0 0 1 1.4-1.4h3.4a1.4 1.4 0 0 1 1.4 1.4v1.9h1.4A1.5 1.5 0 0 1 19 11v2.45H7V11a1.5 1.5 0 0 1 1.5-1.5zm1.2 0h3.8V7.6a.2.2 0 0 0-.2-.2h-3.4a.2.2 0 0 0-.2.2zM7 14.55h12V17a1.5 1.5 0 0 1-1.5 1.5h-.35a.4.4 0 0 1 .05.2v.7a.4.4 0 0 1-.4.4h-1.1a.4.4 0 0 1-.4-.4v-.7a.4.4 0 0 1 .05-.2h-4.7a.4.4 0 0 1 .05.2v.7a.4.4 0 0 1-.4.4H9.2a.4.4 0 0 1-.4-.4v-.7a.4.4 0 0 1 .05-.2H8.5A1.5 1.5 0 0 1 7 17z"
      fill="currentColor"
    />
  </>,
  '0 0 26 26',
);
