/*
 * Lays a green disc with a white tick over the lower left of the shared GreySuitcase, on the same
 * 97 by 150 canvas as SuitcaseCancelled.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';
import { GreySuitcase } from './shapes';

/**
 * The darker green shape follows the disc's lower right edge as shading, so it has to come after
 * the disc. Moving or resizing the disc means redrawing that shape too.
 */
export const SuitcaseCompleted = CreateIcon(
  <>
    <GreySuitcase />
    <Circle cx="24.95" cy="94.95" r="24.95" fill="#1CAF5E" />
    <Path
      d="M41.06 75.9a24.95 24.95 0 0 1-16.11 44 25 25 0 0 1-19.06-8.84A24.95 24.95 0 0 0 46.95 92a25 25 0 0 0-5.9-16.1"
      fill="#179851"
    />
    <Path
      d="m14 96 7.5 7.5 14-15.5"
      fill="none"
      stroke="#FFF"
      strokeWidth="4.5"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
  '0 0 97 150',
);
