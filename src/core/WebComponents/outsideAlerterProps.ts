import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type OutsideAlerterProps = {
  children?: ReactNode;
  visible?: boolean;
  /** Called while visible, when the user turns to another part of the page or presses Escape. It must only close. */
  onClickHandler?: () => void;
  wrapperStyles?: StyleProp<ViewStyle>;
  testID?: string;
};
