/*
 * Slides a panel in from the right edge while an overlay fades in behind it. One animated value,
 * `offsetX`, drives both the panel's position and the overlay's opacity, so they can't drift
 * apart. Opening follows the `open` prop; closing starts here, plays the slide first and only then
 * calls `onClose`, because the owner's turning `open` off removes the drawer. The same content is
 * drawn inside `CustomModal` or in place.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type ImageSourcePropType,
  type LayoutChangeEvent,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { CustomModal } from '#/components/CustomModal';
import { Image } from '#/components/Image';
import { Touchable } from '#/components/Touchable';
import { CloseIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * Shared by the slide and by the timer that calls `onClose`, so the owner hears of the closing
 * when the panel is out.
 */
const ANIMATION_DURATION = 333;
const CONTENT_WIDTH = 580;

type Props<Args> = {
  open: boolean;
  /** Slides in also when it is open from the start. */
  openOnMount?: boolean;
  /** Called once the panel has left; the owner turns `open` off. */
  onClose: (args?: Args) => void;
  closeModalArgs?: Args;
  hideOnClickOutside?: boolean;
  /** Drawn in place, not in the layer of the dialogs. */
  withoutModal?: boolean;
  /** Slides as far as the panel is wide, and `slideRightOffset` further. */
  setToDynamicContentWidth?: boolean;
  slideRightOffset?: number;
  logo?: ImageSourcePropType;
  header?: ReactNode;
  children?: ReactNode;
  extStyles?: { readonly [Piece in 'root' | 'overlay' | 'content' | 'closeModal']?: StyleProp<ViewStyle> };
};

/** The page behind an open drawer doesn't scroll. */
function useScrollLock(isLocked: boolean) {
  // Native platforms have no `document`, hence the early return. The cleanup runs both when the
  // drawer closes and when it unmounts while open, so the page can scroll again in either case.
  useEffect(() => {
    if (!isLocked || Platform.OS !== 'web') return;
    document.body.style.cssText = 'overflow: hidden; height: 100%;';
    return () => {
      document.body.style.cssText = '';
    };
  }, [isLocked]);
}

/** A panel that slides in from the right over the dimmed page. */
export function DrawerModal<Args>({ open, openOnMount = false, onClose, closeModalArgs, ...props }: Props<Args>) {
  const { withoutModal, setToDynamicContentWidth, slideRightOffset = 0, extStyles = {} } = props;
  // The distance the panel travels. It starts as the fixed panel width and is replaced by a
  // measured one only with `setToDynamicContentWidth`.
  const [contentWidth, setContentWidth] = useState(CONTENT_WIDTH);
  /** 1 while the panel is outside the window, 0 when it is fully in. */
  const [offsetX] = useState(() => new Animated.Value(open && !openOnMount ? 0 : 1));
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useScrollLock(open);

  // `right` is a layout property, which the native driver can't animate, so the animation runs in
  // JavaScript.
  const slideTo = (toValue: number) =>
    Animated.timing(offsetX, {
      toValue,
      duration: ANIMATION_DURATION,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start();

  // Starts out matching `offsetX`: a drawer that is open at mount counts as already in, unless
  // `openOnMount` asks for the slide, in which case it counts as closed and the first effect moves
  // it.
  const wasOpen = useRef(open && !openOnMount);
  const slideIn = useEffectEvent(() => {
    // Acts only on the change from closed to open. When `open` goes off nothing moves, since
    // `closeModal` has already played the slide out.
    if (open && !wasOpen.current) slideTo(0);
    wasOpen.current = open;
  });
  useEffect(() => slideIn(), [open]);
  // Keeps a pending `onClose` from firing after the drawer has unmounted.
  useEffect(() => () => clearTimeout(closing.current), []);

  const closeModal = () => {
    // A touch on the overlay can raise both the touch and the pointer event, and a user may press
    // twice. Dropping the earlier timer leaves one `onClose`, a full slide after the last press.
    clearTimeout(closing.current);
    slideTo(1);
    closing.current = setTimeout(() => onClose(closeModalArgs), ANIMATION_DURATION);
  };
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A panel measured at 400 with an offset of 20 travels 420. A width of 0 is ignored, since it
    // would shorten the travel to the offset alone.
    if (setToDynamicContentWidth && layout.width > 0) setContentWidth(layout.width + slideRightOffset);
  };

  // At `offsetX` 0.5 and a width of 580 the panel sits at `right: -290` and the overlay is half
  // faded. These animated styles come last, so the caller's can't override them.
  const drawer = (
    <View style={[styles.layer, extStyles.root]}>
      <Animated.View
        style={[styles.overlay, extStyles.overlay, { opacity: Animated.subtract(1, offsetX) }]}
        onTouchEnd={props.hideOnClickOutside ? closeModal : undefined}
        onPointerUp={props.hideOnClickOutside ? closeModal : undefined}
        testID="drawer-overlay"
      />
      <Animated.View
        onLayout={measure}
        style={[styles.panel, extStyles.content, { right: Animated.multiply(offsetX, -contentWidth) }]}
      >
        <ScrollView contentContainerStyle={styles.content}>
          <View style={[styles.topRow, extStyles.closeModal]}>
            {props.logo && <Image source={props.logo} resizeMode="contain" style={styles.logo} />}
            <Touchable aria-label="Close" onPress={closeModal} hitSlop={12} testID="drawer-close">
              <CloseIcon width={12} height={12} fill={baseStyleGuide.white} />
            </Touchable>
          </View>
          {props.header}
          {props.children}
        </ScrollView>
      </Animated.View>
    </View>
  );

  // Stands after the hooks, so they run in the same order whether or not anything is drawn.
  if (withoutModal) return open ? drawer : null;
  return (
    <CustomModal visible={open} onClose={closeModal}>
      {drawer}
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: baseStyleGuide.baseDarkTextColorWithOpacity(0.7) },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: CONTENT_WIDTH,
    maxWidth: '100%',
    backgroundColor: baseStyleGuide.white,
  },
  content: { padding: 20 },
  topRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 20 },
  logo: { width: 86, height: 20 },
});
