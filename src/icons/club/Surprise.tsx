import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { giftBox } from './shapes';

export const Surprise = CreateIcon(<Path d={giftBox} />);
