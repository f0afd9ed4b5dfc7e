/*
 * Shows the shared giftBox path alone, in an inherited colour.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

import { giftBox } from './shapes';

export const Surprise = CreateIcon(<Path d={giftBox} />);
