/*
 * Draws a grey ring around a question mark; the dot stays outside the stroked group because it is
 * filled instead.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path } from '#/icons/vector';

/**
 * The ring's radius of 8.5 plus half the default stroke width of 1 gives 9, so its outer edge just
 * touches the 18-unit canvas.
 */
export const QuestionCircle = CreateIcon(
  <>
    <G fill="none" stroke="#999" strokeLinecap="round" strokeLinejoin="round">
      <Circle cx="9" cy="9" r="8.5" />
      <Path d="M6.8 7.1a2.2 2.2 0 1 1 3.4 1.8c-.7.5-1.2.9-1.2 1.8" strokeWidth="1.4" />
    </G>
    <Circle cx="9" cy="13" r="0.9" fill="#999" />
  </>,
  '0 0 18 18',
);
