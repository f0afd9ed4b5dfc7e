/*
 * Draws the shared signIn path without its own fill; LoginPrePayment paints it orange.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { signIn } from './shapes';

export const LoginBtn = CreateIcon(<Path d={signIn} />);
