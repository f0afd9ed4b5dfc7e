import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { tag } from './shapes';

export const ExclusiveBG = CreateIcon(<Path d={tag} fill="red" fillOpacity="0.1" />);
