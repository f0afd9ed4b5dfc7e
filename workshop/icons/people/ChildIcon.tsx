/*
 * Draws a figure on a light grey disc 25 units wide. The figure is black at 30% opacity, so the
 * grey of the disc shows through.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path } from '#/icons/vector';

export const ChildIcon = CreateIcon(
  <G fill="none">
    <Circle cx="12.5" cy="12.5" r="12.5" fill="#E0E0E0" />
    <Path
      d="M9.2 7.8a3.3 3.3 0 1 1 6.6 0 3.3 3.3 0 1 1-6.6 0z m-3 3.4a1.2 1.2 0 0 1 1.5-0.8l2.9 1.1h3.8l2.9-1.1a1.2 1.2 0 0 1 0.8 2.2l-2.7 1.2v3.4l2.9 6.5a12.5 12.5 0 0 1-2.6 1l-2.2-5.7h-2l-2.2 5.6a12.5 12.5 0 0 1-2.6-1l2.9-6.4v-3.4l-2.7-1.2a1.2 1.2 0 0 1-0.7-1.4z"
      fill="#000"
      fillOpacity="0.3"
    />
  </G>,
);
