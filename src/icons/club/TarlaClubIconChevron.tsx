import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { clubEmblemWithTabs } from './shapes';

export const TarlaClubIconChevron = CreateIcon(<Path d={clubEmblemWithTabs} fill="#F7941D" />);
