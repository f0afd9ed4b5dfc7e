/*
 * Draws discWithAircraft with the even-odd rule, which opens areas enclosed an even number of
 * times.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { discWithAircraft } from './shapes';

export const FlightNumberIcon = CreateIcon(<Path d={discWithAircraft} fillRule="evenodd" />);
