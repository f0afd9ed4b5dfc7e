/*
 * Shows the first few children and, if there are more, a button that opens and closes the rest
 * with a layout animation. The open state lives here, and the parent learns of a change through
 * onToggle.
 */
import { Children, type ReactNode, useState } from 'react';
import {
  LayoutAnimation,
  type LayoutAnimationConfig,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';

type Props = {
  numberOfVisibleItems?: number;
  buttonContent?: ReactNode;
  /** Called once the list has opened or closed. */
  onToggle?: (isCollapsed: boolean) => void;
  animationType?: 'timing' | 'spring';
  animationConfig?: Partial<LayoutAnimationConfig>;
  wrapperStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Shows the first rows and a button for the rest. */
export function CollapsibleList({
  numberOfVisibleItems = 1,
  buttonContent = <Text>Collapse Button</Text>,
  onToggle,
  animationType = 'timing',
  animationConfig,
  wrapperStyle,
  children,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  // toArray drops null, undefined and booleans, so only children that can be drawn count as rows.
  const rows = Children.toArray(children);

  const toggle = () => {
    // animationConfig is spread last and not merged deeply: an update given there replaces the
    // whole update, animationType included.
    const animation: LayoutAnimationConfig = {
      duration: 300,
      update: { type: animationType === 'spring' ? 'spring' : 'easeInEaseOut', springDamping: 0.7 },
      ...animationConfig,
    };
    // Must precede the state change, because it animates the next layout. isOpen is still the old
    // value here, so closing an open list reports true for isCollapsed.
    LayoutAnimation.configureNext(animation, () => onToggle?.(isOpen));
    setIsOpen(!isOpen);
  };

  return (
    <View style={wrapperStyle}>
      <View style={styles.rows}>{isOpen ? rows : rows.slice(0, numberOfVisibleItems)}</View>
      {numberOfVisibleItems < rows.length && (
        <Touchable aria-expanded={isOpen} onPress={toggle}>
          {buttonContent}
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { overflow: 'hidden' } });
