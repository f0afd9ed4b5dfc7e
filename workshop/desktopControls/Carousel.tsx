/*
 * Shows its children as pages of a horizontal scroller, moved by swiping, by a timer or through
 * the handle given to the owner. The measured width of the outer view sizes each slide and turns
 * an index into a scroll offset. `slickGoTo` is the common path for the timer and the handle,
 * while a swipe reports its result back when its momentum ends.
 */
import {
  Children,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';

/** What the owner of a carousel can do with it. */
export interface CarouselHandle {
  readonly slickNext: () => void;
  readonly slickPrev: () => void;
  readonly slickPlay: () => void;
  readonly slickPause: () => void;
  readonly slickGoTo: (index: number) => void;
}

type Props = {
  children: ReactNode;
  ref?: Ref<CarouselHandle>;
  autoplay?: boolean;
  /** How long each slide stays, in milliseconds. */
  autoplaySpeed?: number;
};

/** One slide at a time, as wide as its place; after the last one the first follows. */
export function Carousel({ children, ref, autoplay = false, autoplaySpeed = 3000 }: Props) {
  const slides = Children.toArray(children);
  const strip = useRef<ScrollView>(null);
  // Zero until the first layout, so the slides have no width before that.
  const [width, setWidth] = useState(0);
  const [current, setCurrent] = useState(0);
  // `autoplay` is read at mount only; later changes go through `slickPlay` and `slickPause`.
  const [isPlaying, setIsPlaying] = useState(autoplay);

  const slickGoTo = (index: number) => {
    // Adding the length keeps a step back from the first slide positive: with 4 slides, -1 becomes
    // 3, and 4 becomes 0.
    const next = (index + slides.length) % slides.length;
    setCurrent(next);
    strip.current?.scrollTo({ x: next * width });
  };
  // There is no dependency list, so the handle is rebuilt after each render and its steps count
  // from the latest `current`.
  useImperativeHandle(ref, () => ({
    slickNext: () => slickGoTo(current + 1),
    slickPrev: () => slickGoTo(current - 1),
    slickPlay: () => setIsPlaying(true),
    slickPause: () => setIsPlaying(false),
    slickGoTo,
  }));

  // An effect event sees the latest `current` and `width` without being a dependency, so a slide
  // change doesn't restart the interval.
  const showNext = useEffectEvent(() => slickGoTo(current + 1));
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => showNext(), autoplaySpeed);
    return () => clearInterval(timer);
  }, [isPlaying, autoplaySpeed]);

  return (
    <View onLayout={({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        onMomentumScrollEnd={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {slides.map((slide, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the slides never change places
          <View key={index} aria-hidden={index !== current} style={[styles.slide, { width }]}>
            {slide}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ slide: { overflow: 'hidden' } });
