/*
 * Lays a red prohibition sign over the lower left of the shared GreySuitcase.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';
import { GreySuitcase } from './shapes';

/**
 * The white Circle must lie between case and sign, or the case would show through the sign's two
 * openings. Its radius of 20 is wider than the openings' 18.08 and narrower than the sign's 25, so
 * its edge stays hidden.
 */
export const SuitcaseCancelled = CreateIcon(
  <>
    <GreySuitcase />
    <Circle cx="25" cy="95" r="20" fill="#FFF" />
    <Path
      d="M38.51 82.99A18.08 18.08 0 0 0 8.42 96.5 18 18 0 0 0 13 108.53a18.09 18.09 0 0 1 12-31.61 18 18 0 0 1 13.51 6.07"
      fill="#000"
      opacity="0.1"
    />
    <Path
      d="M0 95a25 25 0 1 1 50 0 25 25 0 1 1-50 0m10.04 10.16 25.11-25.12A18.08 18.08 0 0 0 6.92 95a18 18 0 0 0 3.12 10.16m4.8 4.8A18.08 18.08 0 0 0 43.08 95a18 18 0 0 0-3.12-10.15z"
      fill="#FF6465"
    />
  </>,
  '0 0 97 150',
);
