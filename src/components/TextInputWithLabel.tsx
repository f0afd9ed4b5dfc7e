/*
 * Draws a text field with its label above, a bordered box around it, and an error message and
 * character count below. The caller holds the text: it comes in as `value`, and changes go out
 * through `onInputChange` together with `key`. The settings are split on the way: some steer the
 * box and the count, the rest go on to `TextInput`. Focus is followed here because it changes the
 * border of the box, not of the input.
 */
import { type ComponentProps, type ReactNode, useId } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { bareInput } from '#/components/bareInput';
import { Text } from '#/components/Text';
import { TextInput } from '#/components/TextInput';
import { useFocus } from '#/components/useFocus';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { FieldMessage } from './FieldMessage';
import { lockedBox } from './lockedBox';

/**
 * The picked names are passed on to `TextInput` as they are; the ones added below are handled
 * here.
 */
type InputSettings = Pick<
  ComponentProps<typeof TextInput>,
  | 'read'
  | 'onSubmitEditing'
  | 'maxLength'
  | 'keyboardType'
  | 'autoFocus'
  | 'selectTextOnFocus'
  | 'placeholder'
  | 'multiline'
  | 'numberOfLines'
> & {
  /** Handed back with each change. */
  readonly key?: unknown;
  readonly value?: string | number;
  /**
   * Gets the text as `TextInput` reports it, so after `read` has been at work.
   */
  onInputChange?(key: unknown, text: string): void;
  readonly onFocus?: () => void;
  readonly editable?: boolean;
  /** Stands in the box before the text. */
  readonly prefixComponent?: ReactNode;
  readonly showRemainingChars?: boolean;
};

type Props = {
  label?: string;
  inputProps: InputSettings;
  errorMsg?: string;
  testID?: string;
  extStyles?: { readonly container?: StyleProp<ViewStyle> };
};

const textInputWithLabelTexts = { chars: 'characters' };

export function TextInputWithLabel({ label, inputProps, errorMsg, testID, extStyles }: Props) {
  // This `key` is a plain field of `inputProps`, not React's own, which a component could not
  // read.
  const { key, value = '', onInputChange, onFocus, editable = true, ...settings } = inputProps;
  // Takes out what `TextInput` doesn't know. The rest is spread first below, so the attributes
  // written after it win.
  const { prefixComponent, showRemainingChars, ...input } = settings;
  // The handlers are attached just while the field is editable, so focusing a locked field neither
  // calls `onFocus` nor changes the border.
  const { isFocused, focusHandlers } = useFocus({ onFocus });
  // Given to both the input and the message, so that a screen reader can read the error with the
  // field.
  const messageId = useId();
  // The count below uses this text: "abc" with a `maxLength` of 20 reads "3 /20 characters". A
  // number is turned into text first.
  const text = String(value);

  // The order of the box styles matters: a focused field with an error has the wide border of the
  // focus in the red of the error.
  return (
    <View style={[styles.field, extStyles?.container]}>
      {label ? <Text style={styles.label}>{label}</Text> : null}
      <View
        style={[
          styles.box,
          !editable && lockedBox,
          isFocused && styles.focusedBox,
          Boolean(errorMsg) && styles.wrongBox,
        ]}
      >
        {prefixComponent}
        <TextInput
          {...input}
          value={text}
          onChangeText={(typed) => onInputChange?.(key, typed)}
          {...(editable && focusHandlers)}
          editable={editable}
          autoComplete="new-password"
          spellCheck={false}
          placeholderTextColor={baseStyleGuide.placeHolderTextColor}
          aria-label={label}
          aria-invalid={Boolean(errorMsg)}
          aria-describedby={messageId}
          testID={testID}
          style={styles.input}
        />
      </View>
      <FieldMessage id={messageId} message={errorMsg} />
      {showRemainingChars && input.maxLength !== undefined && (
        <Text style={styles.charCount}>
          {text.length} /{input.maxLength} {textInputWithLabelTexts.chars}
        </Text>
      )}
    </View>
  );
}

const { defaultBorderRadius, guardsmanRedApproxColor, secondaryColor, smallFontSize } = baseStyleGuide;

/**
 * The text stays in place on focus as long as `fullBorder` is 1 wide: 12 + 1 on the left equals 11
 * + 2, and 10 + 1 on the right equals 9 + 2.
 */
const styles = StyleSheet.create({
  field: { width: 230, maxWidth: '100%' },
  label: { marginBottom: 12, fontSize: baseStyleGuide.primaryBtnFontSize },
  box: {
    ...baseStyleSheet.fullBorder,
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingLeft: 12,
    paddingRight: 10,
    borderRadius: defaultBorderRadius,
    backgroundColor: baseStyleGuide.white,
  },
  /** The wider border takes its place from the padding, so that the text stays where it is. */
  focusedBox: { borderWidth: 2, borderColor: secondaryColor, paddingLeft: 11, paddingRight: 9 },
  wrongBox: { borderColor: guardsmanRedApproxColor },
  input: {
    ...bareInput,
    height: '100%',
    ...Platform.select({ web: { caretColor: secondaryColor }, default: {} }),
  },
  charCount: { marginTop: 5, fontSize: smallFontSize, textAlign: 'right' },
});
