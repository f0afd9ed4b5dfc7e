/*
 * Strokes an orange plus; the 1-unit round caps stretch each 10-unit bar to 12.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const Add = CreateIcon(<Path d="M6 1v10M1 6h10" stroke="#F7941D" strokeWidth="2" strokeLinecap="round" />);
