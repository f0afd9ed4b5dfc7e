/*
 * Wraps a view that adds the `onHover` style for as long as the pointer is over it.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';

/**
 * Callers can't pass the two pointer handlers, because the view needs them to track hovering.
 */
type Props = Omit<ViewProps, 'onPointerEnter' | 'onPointerLeave'> & {
  /** Added while the pointer is over the view. */
  onHover?: StyleProp<ViewStyle>;
};

export function HoverableView({ style, onHover, ...view }: Props) {
  const [isHovered, setIsHovered] = useState(false);
  return (
    <View
      {...view}
      onPointerEnter={() => setIsHovered(true)}
      onPointerLeave={() => setIsHovered(false)}
      style={[style, isHovered && onHover]}
    />
  );
}
