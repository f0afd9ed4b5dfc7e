/*
 * Renders a text input whose typed text is filtered by variant before it is kept or reported. Each
 * change goes through accepted: a refused one leaves both the state and the owner untouched, while
 * a taken one is stored and then passed to onChangeText. The text lives in local state and is
 * replaced during render when the owner passes a different value. Focus is local state too, handed
 * to FieldBox and told to the owner.
 */
import { useId, useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { bareInput } from '#/components/bareInput';
import { TextInput } from '#/components/TextInput';
import { baseStyleGuide } from '#/utils/styleGuide';
import { FieldBox } from './FieldBox';
import type { FieldProps } from './fieldProps';

export type TextEntryProps = FieldProps & {
  /** Limits what can be typed. */
  variant?: 'firstName' | 'lastName' | 'tempPassword' | 'newPassword' | 'confirmNewPassword';
  value?: string;
  onChangeText?: (text: string) => void;
  onKeyPress?: TextInputProps['onKeyPress'];
  /** Gives the text to show for the one that is held. */
  transformFunc?: (text: string) => string;
};

const onlyLetters = /^[A-Za-z\s]*$/;
const longestPassword = 16;

/** The text as the field takes it; none where it refuses the change. */
function accepted(text: string, variant: TextEntryProps['variant']) {
  if (variant === undefined) return text;
  // The pattern also matches the empty text, so a name can be cleared. 'asha devi' is held as
  // 'ASHA DEVI', while 'o-neil' is refused as a whole rather than stripped of its hyphen.
  if (variant === 'firstName' || variant === 'lastName') return onlyLetters.test(text) ? text.toUpperCase() : undefined;
  return text.length <= longestPassword ? text : undefined;
}

/** Holds what was typed until its owner passes another value. */
export function TextEntry({ variant, value = '', onChangeText, onKeyPress, transformFunc, ...field }: TextEntryProps) {
  const [text, setText] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  const [isFocused, setIsFocused] = useState(false);
  const messageId = useId();
  // Compares with the value last passed in, not with the text, so an owner that keeps passing the
  // same value does not wipe what was typed. Setting state during render makes React render again
  // at once, and storing lastValue keeps that from repeating.
  if (value !== lastValue) {
    setLastValue(value);
    setText(value);
  }

  const change = (typed: string) => {
    const taken = accepted(typed, variant);
    // Compared with undefined because an empty text is a valid change.
    if (taken === undefined) return;
    setText(taken);
    onChangeText?.(taken);
  };
  const turnFocus = (turnsOn: boolean) => {
    if (!turnsOn && field.enableOnBlur) field.onBlurEvent?.();
    if (field.disabled) return;
    setIsFocused(turnsOn);
    field.onFocusChanged?.(turnsOn);
  };

  return (
    <FieldBox {...field} isFocused={isFocused} messageId={messageId}>
      <TextInput
        value={transformFunc ? transformFunc(text) : text}
        onChangeText={change}
        onKeyPress={onKeyPress}
        onFocus={() => turnFocus(true)}
        onBlur={() => turnFocus(false)}
        editable={!field.disabled}
        placeholderTextColor={baseStyleGuide.placeHolderTextColor}
        aria-label={field.label}
        aria-invalid={Boolean(field.errorMsg)}
        aria-describedby={messageId}
        testID={field.testID}
        style={[styles.input, field.isInfantAddRemove && styles.closeInput, field.extStyles?.input]}
        {...field.inputProps}
      />
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  input: { ...bareInput, minHeight: 42, paddingHorizontal: baseStyleGuide.defaultPadding },
  closeInput: { paddingHorizontal: 10 },
});
