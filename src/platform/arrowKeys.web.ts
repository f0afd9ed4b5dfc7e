import type { KeyboardEvent } from 'react';

const focusable = 'a, button, input, [tabindex]';

function stepOf(key: string, columns: number) {
  if (key === 'ArrowDown') return columns;
  if (key === 'ArrowUp') return -columns;
  if (columns > 1 && key === 'ArrowRight') return 1;
  if (columns > 1 && key === 'ArrowLeft') return -1;
  return 0;
}

/** Lets the arrow keys walk through the controls of a view, which stand in so many columns. */
export const arrowKeys = (columns = 1) => ({
  dataSet: { arrowKeys: columns },
  /** Text inputs keep their keys from rising to the view, so it takes them on their way down. */
  onKeyDownCapture: (event: KeyboardEvent<HTMLElement>) => {
    const step = stepOf(event.key, columns);
    const isInnermost = document.activeElement?.closest('[data-arrow-keys]') === event.currentTarget;
    if (step === 0 || !isInnermost) return;

    event.preventDefault();
    const controls = [...event.currentTarget.querySelectorAll<HTMLElement>(focusable)];
    let index = controls.findIndex((control) => control.matches(':focus'));
    do index += step;
    while (controls[index]?.matches(':disabled'));
    const reached = controls[index];
    reached?.focus();
    if (reached?.getAttribute('role') === 'radio') reached.click(); // as radio buttons do everywhere
  },
});
