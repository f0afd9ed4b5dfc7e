import { createContext, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { OutsideAlerter } from './OutsideAlerter';

type Props = {
  /** A trigger, such as `DropdownLabel`, and a `DropdownContent`. */
  children?: ReactNode;
  visible?: boolean;
  onOutsideClickHandler?: (isOutside?: boolean) => void;
  /** Its field leads through the panel by itself. */
  hasOwnKeys?: boolean;
  extStyles?: { readonly wrapperStyles?: StyleProp<ViewStyle> };
  testID?: string;
};

/** Tells the trigger whether its panel is open; the owner of the dropdown holds the flag. */
export const DropdownStateContext = createContext<boolean | undefined>(undefined);

export function Dropdown({ children, visible, onOutsideClickHandler, hasOwnKeys, extStyles, testID }: Props) {
  return (
    <OutsideAlerter
      visible={visible}
      onClickHandler={onOutsideClickHandler}
      hasOwnKeys={hasOwnKeys}
      wrapperStyles={extStyles?.wrapperStyles}
      testID={testID}
    >
      <DropdownStateContext value={visible}>{children}</DropdownStateContext>
    </OutsideAlerter>
  );
}
