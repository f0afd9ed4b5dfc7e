/*
 * Draws a medical cross whose lower right is cut back by an arc, leaving room for a rupee sign in
 * a white ring.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';
import { InsuranceDisc } from '../frames';

/**
 * The disc gets size 30 to match the 30 by 30 canvas; the sibling icons that use InsuranceDisc on
 * 36-unit canvases omit it.
 */
export const InsuranceHospitalIcon = CreateIcon(
  <InsuranceDisc id="InsuranceHospitalIcon-disc" size={30}>
    <Path d="M10.7 5.5h4.6a0.9 0.9 0 0 1 0.9 0.9v3.9h3.9a0.9 0.9 0 0 1 0.9 0.9v1.6a6.3 6.3 0 0 0-7 7.7h-3.3a0.9 0.9 0 0 1-0.9-0.9v-3.9h-3.9a0.9 0.9 0 0 1-0.9-0.9v-4.6a0.9 0.9 0 0 1 0.9-0.9h3.9v-2.9a0.9 0.9 0 0 1 0.9-0.9z" />
    <Path
      d="M17.9 16.9h4.6m-4.6 1.7h4.6m-4.6-1.7h1.2a1.4 1.4 0 0 1 0 3.1h-1.2l2.7 2.6"
      fill="none"
      stroke="#fff"
      strokeWidth="0.9"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle
      cx="20.2"
      cy="19.2"
      r="4.9"
      fill="none"
      stroke="#fff"
      strokeWidth="1.1"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </InsuranceDisc>,
  '0 0 30 30',
);
