import { type ComponentPropsWithRef, useContext, useState } from 'react';
import { TextInput as PlainTextInput, Platform, StyleSheet } from 'react-native';
import { blursOnEnter } from '#/platform/focus';
import { readCode } from '#/utils/readEntry';
import { baseStyleGuide } from '#/utils/styleGuide';
import { SubmitContext } from './SubmitContext';
import { defaultTextStyle, LARGEST_SCALE } from './Text';

/** A dialog that still stands before the page when it appears hands the focus over once it closes. */
const takesFocus = { takesFocus: 1 };

/** Phones enlarge the page at a field with smaller text, and leave it so. */
const styles = StyleSheet.create({
  text: { fontSize: baseStyleGuide.pseudoMediumFontSize },
  code: { textTransform: 'uppercase' },
});

/** Nothing that a device mends by itself. */
const emailEntry = { autoCapitalize: 'none', autoCorrect: false } as const;
const codeEntry = { autoCapitalize: 'characters', autoCorrect: false } as const;

/** Android's other keyboards go on with words that they know. */
const codeKeyboard = Platform.OS === 'android' ? 'visible-password' : 'default';

/** A phone's keyboard puts a blank behind the address that it completes. */
const withoutBlanks = (text: string) => text.replace(/\s/g, '');

type Props = ComponentPropsWithRef<typeof PlainTextInput> & {
  /** Makes the value out of what is typed, which stays in sight as it is. A value gives itself. */
  read?: (typed: string) => string;
  /** Of letters and digits. Blanks, hyphens and small letters don't count, unless `read` keeps them. */
  isCode?: boolean;
};

export function TextInput({ style, value, onChangeText, read, isCode, ...props }: Props) {
  const submit = useContext(SubmitContext);
  const isLine = Platform.OS === 'web' && !props.multiline;
  const isEmail = props.keyboardType === 'email-address';
  const toValue = read ?? (isCode ? readCode : isEmail ? withoutBlanks : String);
  const [typed, setTyped] = useState('');
  const change = (text: string) => {
    setTyped(text);
    onChangeText?.(toValue(text));
  };
  return (
    <PlainTextInput
      maxFontSizeMultiplier={LARGEST_SCALE}
      blurOnSubmit={blursOnEnter}
      {...(isEmail && emailEntry)}
      {...(isCode && codeEntry)}
      {...props}
      keyboardType={props.keyboardType ?? (isCode ? codeKeyboard : undefined)}
      value={value === toValue(typed) ? typed : value}
      onChangeText={change}
      onSubmitEditing={props.onSubmitEditing ?? (isLine ? submit : undefined)}
      dataSet={props.autoFocus ? takesFocus : undefined}
      style={[defaultTextStyle, styles.text, isCode && !read && Boolean(value) && styles.code, style]}
    />
  );
}
