import type { View } from 'react-native';

/** As the `ref` of a view: scrolls the page until all of it shows. */
export const comeIntoView = (view: View | null) => {
  if (view instanceof HTMLElement) view.scrollIntoView({ block: 'nearest' });
};

/** For a control that a key has led to: browsers are content when its edge shows. A press must not move what it hits. */
export const followKeys = (view: View | null) => {
  if (view instanceof HTMLElement && view.matches(':focus-visible')) comeIntoView(view);
};
