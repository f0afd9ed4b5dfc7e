/*
 * Draws the shared pencil path in black at half opacity.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { pencil } from '#/icons/controls/shapes';
import { Path } from '#/icons/vector';

export const EditPen = CreateIcon(<Path d={pencil} fill="#000" opacity="0.5" />);
