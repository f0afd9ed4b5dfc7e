/*
 * Draws infoMark in white, so it shows only against a darker background.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { infoMark } from '#/icons/shapes';
import { Path } from '#/icons/vector';

export const AdditionalmodalInfoIcon = CreateIcon(<Path d={infoMark} fill="#fff" />, '0 0 16 16');
