/*
 * Draws FlightNumberIcon's path shrunk to 0.875, which takes 16 units to 14.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { discWithAircraft } from './shapes';

export const FlightsNavTabIcon = CreateIcon(<Path d={discWithAircraft} fillRule="evenodd" transform="scale(0.875)" />);
