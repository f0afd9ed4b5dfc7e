import { type ComponentPropsWithRef, type RefObject, useImperativeHandle, useRef } from 'react';
// biome-ignore lint/style/noRestrictedImports: `TextInput` only tells which field has the focus
import { ScrollView, TextInput, type View } from 'react-native';
import { ScrollAreaContext } from './scrollAreaContext';

/**
 * A `ScrollView` whose content can bring itself into sight, with `ComesIntoView`. What is typed in stays there when the
 * keyboard takes its room.
 */
export function ScrollArea({ ref, children, onLayout, onScroll, ...props }: ComponentPropsWithRef<typeof ScrollView>) {
  const area = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const shown = useRef({ top: 0, height: 0 });
  useImperativeHandle(ref, () => area.current as ScrollView);

  const show = (view: Pick<View, 'measureLayout'> | null) => {
    if (!content.current) return;
    view?.measureLayout(content.current, (_x, top, _width, height) => {
      const lowest = top + height - shown.current.height;
      if (lowest > shown.current.top) area.current?.scrollTo({ y: Math.min(top, lowest) });
      else if (top < shown.current.top) area.current?.scrollTo({ y: top });
    });
  };

  return (
    <ScrollAreaContext value={show}>
      <ScrollView
        contentInsetAdjustmentBehavior="automatic" // the end of a page comes clear of an iPhone's home bar
        {...props}
        ref={area}
        innerViewRef={content as RefObject<View>}
        onLayout={(event) => {
          const { height } = event.nativeEvent.layout;
          const isLower = height < shown.current.height;
          shown.current.height = height;
          if (isLower) show(TextInput.State.currentlyFocusedInput());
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
