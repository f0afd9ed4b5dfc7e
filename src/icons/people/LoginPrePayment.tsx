/*
 * Fills the shared signIn path in orange; editing that path also changes LoginBtn.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { signIn } from './shapes';

export const LoginPrePayment = CreateIcon(<Path d={signIn} fill="#F7941D" />);
