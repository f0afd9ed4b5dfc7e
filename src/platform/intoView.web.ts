import type { View } from 'react-native';

/** As the `ref` of a view: scrolls the page until all of it shows. */
export const comeIntoView = (view: View | null) => {
  if (view instanceof HTMLElement) view.scrollIntoView({ block: 'nearest' });
};
