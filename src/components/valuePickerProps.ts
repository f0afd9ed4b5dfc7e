/*
 * Types the props of a picker in which the selected value, the options and the argument of
 * `onChange` share one type, `Value`.
 */
import type { StyleProp, ViewStyle } from 'react-native';

export type PickerOption<Value> = { readonly label: string; readonly value: Value };

export type ValuePickerProps<Value> = {
  label: string;
  selectedValue: Value;
  options: readonly PickerOption<Value>[];
  onChange: (value: Value) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  disabled?: boolean;
  /** The parent draws the line below it. */
  isOnLine?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
