import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { supportAgent } from './shapes';

export const TarlaClubAssistActive = CreateIcon(<Path d={supportAgent} fill="#C30B12" />, '0 0 20 20');
