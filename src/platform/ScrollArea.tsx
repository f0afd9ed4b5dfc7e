import { type ComponentPropsWithRef, type RefObject, useImperativeHandle, useRef } from 'react';
import { ScrollView, type View } from 'react-native';
import { ScrollAreaContext } from './scrollAreaContext';

/** A `ScrollView` whose content can bring itself into sight, with `ComesIntoView`. */
export function ScrollArea({ ref, children, onLayout, onScroll, ...props }: ComponentPropsWithRef<typeof ScrollView>) {
  const area = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const shown = useRef({ top: 0, height: 0 });
  useImperativeHandle(ref, () => area.current as ScrollView);

  const show = (view: View | null) => {
    if (!content.current) return;
    view?.measureLayout(content.current, (_x, top, _width, height) => {
      const lowest = top + height - shown.current.height;
      if (lowest > shown.current.top) area.current?.scrollTo({ y: Math.min(top, lowest) });
    });
  };

  return (
    <ScrollAreaContext value={show}>
      <ScrollView
        {...props}
        ref={area}
        innerViewRef={content as RefObject<View>}
        onLayout={(event) => {
          shown.current.height = event.nativeEvent.layout.height;
          onLayout?.(event);
        }}
        onScroll={(event) => {
          shown.current.top = event.nativeEvent.contentOffset.y;
          onScroll?.(event);
        }}
        scrollEventThrottle={100}
      >
        {children}
      </ScrollView>
    </ScrollAreaContext>
  );
}
