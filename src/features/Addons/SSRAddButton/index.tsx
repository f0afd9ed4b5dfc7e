/*
 * Picks the counter or the toggle by the kind of screen; the two exported buttons make opposite
 * choices from the same props.
 */
import { AddCounter } from './AddCounter';
import { AddToggle } from './AddToggle';
import type { SSRAddButtonProps } from './props';

export function SSRAddButton({ isDesktop, ...props }: SSRAddButtonProps) {
  return isDesktop ? <AddCounter {...props} keepsPlaceOfPlus /> : <AddToggle {...props} />;
}

export function SSRAddButtonHotMeals({ isDesktop, ...props }: SSRAddButtonProps) {
  return isDesktop ? <AddToggle {...props} isFramed /> : <AddCounter {...props} />;
}
