/*
 * Draws the shared pencil path in half-opaque black, without the box string that EditIcon passes.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { pencil } from './shapes';

export const EditPen = CreateIcon(<Path d={pencil} fill="#000" opacity="0.5" />);
