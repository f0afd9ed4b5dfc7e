/*
 * Strokes a baby's face in one path: head, ears, a curl of hair, a smile, and eyes drawn as
 * downward arcs so they look closed.
 */
import { CreateIcon } from '../CreateIcon';
import { G, Path } from '../vector';

export const Infant = CreateIcon(
  <G fill="none" stroke="#F7941D" strokeWidth="1.2" strokeLinecap="round" strokeLinejoin="round">
    <Path d="M10 17.4c-4.2 0-7.3-3-7.3-7S5.8 3 10 3s7.3 3.4 7.3 7.4-3.1 7-7.3 7M2.8 8.7a2 2 0 0 0 0 4m14.4-4a2 2 0 0 1 0 4M10 3c-.2-1.6 1-2.6 2-2.2s.9 1.9-.3 2m-6 7.5a1.4 1.4 0 0 0 2.6 0m3.4 0a1.4 1.4 0 0 0 2.6 0m-5.8 3.4a2.3 2.3 0 0 0 3 0" />
  </G>,
);
