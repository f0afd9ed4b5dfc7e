/*
 * Fills the shared infoMark in rgb(195, 11, 18), the same red as the #C30B12 in neighbouring
 * icons.
 */
import { CreateIcon } from '../CreateIcon';
import { infoMark } from '../shapes';
import { Path } from '../vector';

export const TripSummaryAdditionalInfoIcon = CreateIcon(<Path d={infoMark} fill="rgb(195, 11, 18)" />, '0 0 16 16');
