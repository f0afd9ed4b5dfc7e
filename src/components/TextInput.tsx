import { type ComponentPropsWithRef, useContext } from 'react';
import { TextInput as PlainTextInput, Platform, StyleSheet } from 'react-native';
import { blursOnEnter } from '#/platform/focus';
import { baseStyleGuide } from '#/utils/styleGuide';
import { SubmitContext } from './SubmitContext';
import { defaultTextStyle, LARGEST_SCALE } from './Text';

/** A dialog that still stands before the page when it appears hands the focus over once it closes. */
const takesFocus = { takesFocus: 1 };

/** Phones enlarge the page at a field with smaller text, and leave it so. */
const styles = StyleSheet.create({ text: { fontSize: baseStyleGuide.pseudoMediumFontSize } });

/** Nothing that a device mends by itself. */
const emailEntry = { autoCapitalize: 'none', autoCorrect: false } as const;

/** A phone's keyboard puts a blank behind the address that it completes. */
const withoutBlanks = (text: string) => text.replace(/\s/g, '');

export function TextInput({ style, onChangeText, ...props }: ComponentPropsWithRef<typeof PlainTextInput>) {
  const submit = useContext(SubmitContext);
  const isLine = Platform.OS === 'web' && !props.multiline;
  const isEmail = props.keyboardType === 'email-address';
  return (
    <PlainTextInput
      maxFontSizeMultiplier={LARGEST_SCALE}
      blurOnSubmit={blursOnEnter}
      {...(isEmail && emailEntry)}
      {...props}
      onChangeText={(text) => onChangeText?.(isEmail ? withoutBlanks(text) : text)}
      onSubmitEditing={props.onSubmitEditing ?? (isLine ? submit : undefined)}
      dataSet={props.autoFocus ? takesFocus : undefined}
      style={[defaultTextStyle, styles.text, style]}
    />
  );
}
