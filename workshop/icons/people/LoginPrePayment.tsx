/*
 * Paints the shared signIn path in orange.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { signIn } from '#/icons/people/shapes';
import { Path } from '#/icons/vector';

export const LoginPrePayment = CreateIcon(<Path d={signIn} fill="#F7941D" />);
