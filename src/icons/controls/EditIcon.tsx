/*
 * Draws the shared pencil path without a fill of its own; EditPen reuses the same path.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { pencil } from './shapes';

export const EditIcon = CreateIcon(<Path d={pencil} />, '0 0 16 16');
