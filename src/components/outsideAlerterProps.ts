import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type OutsideAlerterProps = {
  children?: ReactNode;
  visible?: boolean;
  /** Called while visible, when the user turns to another part of the page (`isOutside`) or presses Escape. */
  onClickHandler?: (isOutside?: boolean) => void;
  /** The arrow keys don't walk from control to control: what it holds takes them. */
  hasOwnKeys?: boolean;
  wrapperStyles?: StyleProp<ViewStyle>;
  testID?: string;
};
