import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const TarlaClubFAQMinus = CreateIcon(<Path d="M0 .75h10v2.5H0z" fill="#F7941D" />, '0 0 10 4');
