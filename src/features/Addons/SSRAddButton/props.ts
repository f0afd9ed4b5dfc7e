import type { GestureResponderEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';

export type ToggleProps = {
  /** The item is taken. */
  active?: boolean;
  onToggle?: () => void;
};

export type CounterProps = {
  count?: number;
  incrementMax?: number;
  /** 0 marks a free item. */
  itemPrice?: number;
  onIncrement?: (event: GestureResponderEvent) => void;
  onDecrement?: (event: GestureResponderEvent) => void;
  /** So many meals are chosen that no more may be added. */
  totalMealsCount?: boolean;
  btnTextSuffix?: string;
  extStyles?: { readonly button?: StyleProp<ViewStyle>; readonly btnText?: StyleProp<TextStyle> };
};

export type SSRAddButtonProps = ToggleProps &
  CounterProps & { disabled?: boolean; isDesktop?: boolean; testID?: string };

export const ssrAddButtonTexts = { add: 'Add', added: 'Added', remove: 'Remove' };
