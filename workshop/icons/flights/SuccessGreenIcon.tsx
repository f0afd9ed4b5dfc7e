/*
 * Draws a white tick over a green disc, with darker green shading along the lower right edge and
 * behind the tick.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

/**
 * Both ticks have the same shape, the dark one starting 2 units further right (12.7 against 10.7).
 * It must come before the white one, which would otherwise be partly covered by its own shadow.
 */
export const SuccessGreenIcon = CreateIcon(
  <>
    <Circle cx="17.5" cy="17.5" r="17.5" fill="#3BB54A" />
    <Path
      d="M4.17 28.83A17.5 17.5 0 0 0 33 15.5a17.5 17.5 0 0 0-4.17-11.33A17.5 17.5 0 0 1 17.5 35a17.5 17.5 0 0 1-13.33-6.17"
      fill="#0E9347"
    />
    <Path
      d="m12.7 18.4 4.5 4.5 8.6-9.8"
      fill="none"
      stroke="#0E9347"
      strokeWidth="2"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path
      d="m10.7 18.4 4.5 4.5 8.6-9.8"
      fill="none"
      stroke="#FFF"
      strokeWidth="3"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
);
