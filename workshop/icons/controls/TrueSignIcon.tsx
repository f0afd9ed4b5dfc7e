/*
 * Draws a thin tick as a single filled outline that inherits its colour.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const TrueSignIcon = CreateIcon(<Path d="M0.3 5.9l0.7-0.7 4.1 4.1 8.9-9 0.7 0.7-9.6 9.7z" />);
