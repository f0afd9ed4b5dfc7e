/*
 * Stretches the shared enter path from 14 by 12 to 16 by 14, since 14 × 1.143 ≈ 16 and 12 × 1.167
 * ≈ 14.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { enter } from './shapes';

export const EnterIconDark = CreateIcon(<Path d={enter} fill="#C30B12" transform="scale(1.143 1.167)" />, '0 0 16 14');
