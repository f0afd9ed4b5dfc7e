/*
 * Draws a white speech bubble as one closed outline, its tail dropping from the lower left corner.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const ChatBubble = CreateIcon(
  <Path
    d="M4.09 7.7 1.87 9.78a.25.25 0 0 1-.42-.18V7.7A1.6 1.6 0 0 1 0 6.1v-4A1.6 1.6 0 0 1 1.6.5h6.8A1.6 1.6 0 0 1 10 2.1v4a1.6 1.6 0 0 1-1.6 1.6z"
    fill="#FFF"
  />,
  '0 0 10 10',
);
