import { createContext, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { OutsideAlerter } from './OutsideAlerter';

type Props = {
  /** A trigger, such as `DropdownLabel`, and a `DropdownContent`. */
  children?: ReactNode;
  visible?: boolean;
  onOutsideClickHandler?: () => void;
  extStyles?: { readonly wrapperStyles?: StyleProp<ViewStyle> };
  testID?: string;
};

/** Tells the trigger whether its panel is open; the owner of the dropdown holds the flag. */
export const DropdownStateContext = createContext<boolean | undefined>(undefined);

export function Dropdown({ children, visible, onOutsideClickHandler, extStyles, testID }: Props) {
  return (
    <OutsideAlerter
      visible={visible}
      onClickHandler={onOutsideClickHandler}
      wrapperStyles={extStyles?.wrapperStyles}
      testID={testID}
    >
      <DropdownStateContext value={visible}>{children}</DropdownStateContext>
    </OutsideAlerter>
  );
}
