/*
 * Draws a pale green ribbon with a 10-unit notch in its right edge. The label is live text, so its
 * look depends on the fonts available.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { G, Path, Text } from '#/icons/vector';

export const RecommendedIcon = CreateIcon(
  <G fill="none" stroke="none">
    <Path d="M0 0h128l-10 11 10 11H0z" fill="#1CAF5E" fillOpacity="0.100442526" />
    <Text
      x="12"
      y="16"
      fill="#1CAF5E"
      fontSize="12"
      fontWeight="400"
      letterSpacing="0.627272727"
      fontFamily="TrebuchetMS, 'Trebuchet MS', Helvetica, sans-serif"
    >
      RECOMMENDED
    </Text>
  </G>,
  '0 0 128 22',
);
