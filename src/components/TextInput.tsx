import type { ComponentPropsWithRef } from 'react';
import { TextInput as PlainTextInput } from 'react-native';
import { defaultTextStyle } from './Text';

/** A dialog that still stands before the page when it appears hands the focus over once it closes. */
const takesFocus = { takesFocus: 1 };

/** Nothing that a device mends by itself. */
const emailEntry = { autoCapitalize: 'none', autoCorrect: false } as const;

export function TextInput({ style, ...props }: ComponentPropsWithRef<typeof PlainTextInput>) {
  return (
    <PlainTextInput
      {...(props.keyboardType === 'email-address' && emailEntry)}
      {...props}
      dataSet={props.autoFocus ? takesFocus : undefined}
      style={[defaultTextStyle, style]}
    />
  );
}
