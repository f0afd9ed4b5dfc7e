/*
 * Draws discWithAircraft at 0.875 scale, which takes 16 units down to 14.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { discWithAircraft } from './shapes';

export const FlightsNavTabIcon = CreateIcon(<Path d={discWithAircraft} fillRule="evenodd" transform="scale(0.875)" />);
