/*
 * Draws the shared infoMark path in grey on a 16 by 16 canvas.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { infoMark } from '#/icons/shapes';
import { Path } from '#/icons/vector';

export const AdditionalInfoIcon = CreateIcon(<Path d={infoMark} fill="#999" />, '0 0 16 16');
