import type { ReactNode } from 'react';
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';

export type FieldProps = {
  label?: string;
  labelSuffixComponent?: ReactNode;
  /** Stand in the box before and after the text. */
  prefixComponent?: ReactNode;
  suffixComponent?: ReactNode;
  onFocusChanged?: (isFocused: boolean) => void;
  /** Told when the field is left, with `enableOnBlur` set. */
  onBlurEvent?: () => void;
  enableOnBlur?: boolean;
  /** Win over all other settings of the input. */
  inputProps?: TextInputProps;
  errorMsg?: string;
  disabled?: boolean;
  /** Brings the text closer to the sides. */
  isInfantAddRemove?: boolean;
  testID?: string;
  extStyles?: {
    readonly root?: StyleProp<ViewStyle>;
    readonly label?: StyleProp<TextStyle>;
    readonly container?: StyleProp<ViewStyle>;
    /** Takes the place of `container` while the field is focused. */
    readonly focusedContainer?: StyleProp<ViewStyle>;
    readonly input?: StyleProp<TextStyle>;
    readonly errorMsg?: StyleProp<TextStyle>;
  };
};
