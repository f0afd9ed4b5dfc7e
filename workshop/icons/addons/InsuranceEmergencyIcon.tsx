/*
 * Shows an open hand beneath a first-aid case, both in an inherited fill. The cross lies inside
 * the case outline in the same path, and the even-odd rule turns it into a hole.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { InsuranceDisc } from '../frames';

export const InsuranceEmergencyIcon = CreateIcon(
  <InsuranceDisc id="InsuranceEmergencyIcon-disc">
    <Path d="M0 20.5h5.2l4.3-1.9a4 4 0 0 1 2.6-0.2l6 1.5a1.6 1.6 0 0 1-0.5 3.1l-5.3-0.4 5.6 1 7-2.7a1.7 1.7 0 0 1 1.4 3.1l-8.4 5a4 4 0 0 1-2.6 0.5l-9.7-1.3h-5.6z" />
    <Path
      d="M14 8.6h9.8a1.6 1.6 0 0 1 1.6 1.6v5.8a1.6 1.6 0 0 1-1.6 1.6h-9.8a1.6 1.6 0 0 1-1.6-1.6v-5.8a1.6 1.6 0 0 1 1.6-1.6z m2.1 0.4v-0.4a2.8 2.8 0 0 1 5.6 0v0.4h-1.3v-0.4a1.5 1.5 0 0 0-3 0v0.4z m1.9 1.4h1.8v1.8h1.8v1.8h-1.8v1.8h-1.8v-1.8h-1.8v-1.8h1.8z"
      fillRule="evenodd"
    />
  </InsuranceDisc>,
  '0 0 36 36',
);
