import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { supportAgent } from './shapes';

export const TarlaClubAssist = CreateIcon(<Path d={supportAgent} fill="#999" />, '0 0 20 20');
