/*
 * Fills the shared infoMark path in white, so it needs a darker backdrop to show.
 */
import { CreateIcon } from '../CreateIcon';
import { infoMark } from '../shapes';
import { Path } from '../vector';

export const AdditionalmodalInfoIcon = CreateIcon(<Path d={infoMark} fill="#fff" />, '0 0 16 16');
