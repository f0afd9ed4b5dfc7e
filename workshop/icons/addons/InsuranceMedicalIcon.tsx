/*
 * Shows a hand beneath a framed panel with a cross. The hand is plotted from x -36, so scale(-1 1)
 * mirrors it to start at 36, the right edge; without that offset it would land off the canvas.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { InsuranceDisc } from '../frames';

export const InsuranceMedicalIcon = CreateIcon(
  <InsuranceDisc id="InsuranceMedicalIcon-disc">
    <Path
      d="M-36 20.5h5.2l4.3-1.9a4 4 0 0 1 2.6-0.2l6 1.5a1.6 1.6 0 0 1-0.5 3.1l-5.3-0.4 5.6 1 7-2.7a1.7 1.7 0 0 1 1.4 3.1l-8.4 5a4 4 0 0 1-2.6 0.5l-9.7-1.3h-5.6z"
      transform="scale(-1 1)"
    />
    <Path d="M12.2 5.4h12.4a1.8 1.8 0 0 1 1.8 1.8v9a1.8 1.8 0 0 1-1.8 1.8h-12.4a1.8 1.8 0 0 1-1.8-1.8v-9a1.8 1.8 0 0 1 1.8-1.8z m0 1.4a0.4 0.4 0 0 0-0.4 0.4v9a0.4 0.4 0 0 0 0.4 0.4h12.4a0.4 0.4 0 0 0 0.4-0.4v-9a0.4 0.4 0 0 0-0.4-0.4z m5 1.2h2.4v7.4h-2.4z m-2.5 2.5h7.4v2.4h-7.4z" />
  </InsuranceDisc>,
  '0 0 36 36',
);
