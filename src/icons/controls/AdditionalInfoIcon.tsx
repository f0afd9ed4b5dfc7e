/*
 * Fills the shared infoMark path in grey; editing that path changes other info icons too.
 */
import { CreateIcon } from '../CreateIcon';
import { infoMark } from '../shapes';
import { Path } from '../vector';

export const AdditionalInfoIcon = CreateIcon(<Path d={infoMark} fill="#999" />, '0 0 16 16');
