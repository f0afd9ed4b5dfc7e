import { type ComponentPropsWithRef, useContext, useRef } from 'react';
import { View } from 'react-native';
import { ScrollAreaContext } from './scrollAreaContext';

/** Holds what opens on a page: that scrolls until all of it shows. */
export function ComesIntoView(props: ComponentPropsWithRef<typeof View>) {
  const show = useContext(ScrollAreaContext);
  const view = useRef<View>(null);
  const isNew = useRef(true);
  return (
    <View
      {...props}
      ref={view}
      onLayout={() => {
        if (isNew.current) show(view.current);
        isNew.current = false;
      }}
    />
  );
}
