/*
 * Draws the shared discWithAircraft path; evenodd makes holes depend on nesting, not on path
 * direction.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { discWithAircraft } from './shapes';

export const FlightNumberIcon = CreateIcon(<Path d={discWithAircraft} fillRule="evenodd" />);
