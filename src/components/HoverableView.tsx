import { useState } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';

type Props = Omit<ViewProps, 'onPointerEnter' | 'onPointerLeave'> & {
  /** Added while the pointer is over the view. */
  onHover?: StyleProp<ViewStyle>;
  onMouseEnter?: () => void;
  onMouseLeave?: () => void;
};

export function HoverableView({ style, onHover, onMouseEnter, onMouseLeave, ...view }: Props) {
  const [isHovered, setIsHovered] = useState(false);
  const enter = () => {
    setIsHovered(true);
    onMouseEnter?.();
  };
  const leave = () => {
    setIsHovered(false);
    onMouseLeave?.();
  };
  return <View {...view} onPointerEnter={enter} onPointerLeave={leave} style={[style, isHovered && onHover]} />;
}
