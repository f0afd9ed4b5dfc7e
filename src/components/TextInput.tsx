import type { ComponentPropsWithRef } from 'react';
import { TextInput as PlainTextInput } from 'react-native';
import { defaultTextStyle } from './Text';

export function TextInput({ style, ...props }: ComponentPropsWithRef<typeof PlainTextInput>) {
  return <PlainTextInput {...props} style={[defaultTextStyle, style]} />;
}
