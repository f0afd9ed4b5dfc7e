import { type ComponentProps, type ComponentPropsWithRef, type ReactNode, useId } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { bareInput } from '#/components/bareInput';
import { Text } from '#/components/Text';
import { TextInput } from '#/components/TextInput';
import { useFocus } from '#/components/useFocus';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { FieldMessage } from './FieldMessage';
import { lockedBox } from './lockedBox';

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
  onInputChange?(key: unknown, text: string): void;
  readonly onFocus?: () => void;
  readonly onBlur?: () => void;
  readonly editable?: boolean;
  readonly isSecure?: boolean;
  readonly ref?: ComponentPropsWithRef<typeof TextInput>['ref'];
  /** Stands in the box before the text. */
  readonly prefixComponent?: ReactNode;
  readonly showRemainingChars?: boolean;
};

type Props = {
  label?: string;
  inputProps: InputSettings;
  errorMsg?: string;
  suffixIcon?: ReactNode;
  autoComplete?: TextInputProps['autoComplete'];
  testID?: string;
  isInfantAddRemove?: boolean;
  extStyles?: {
    readonly container?: StyleProp<ViewStyle>;
    readonly labelWrapper?: StyleProp<ViewStyle>;
    readonly label?: StyleProp<TextStyle>;
    readonly inputWrapper?: StyleProp<ViewStyle>;
    readonly activeInputWrapper?: StyleProp<ViewStyle>;
    readonly inputText?: StyleProp<TextStyle>;
    /** The look of the box while `isInfantAddRemove` is set. */
    readonly infantmodalTextField?: StyleProp<ViewStyle>;
  };
};

const textInputWithLabelTexts = { chars: 'characters' };

export function TextInputWithLabel({
  label,
  inputProps,
  errorMsg,
  suffixIcon,
  autoComplete = 'new-password',
  testID,
  isInfantAddRemove,
  extStyles,
}: Props) {
  const { key, value = '', onInputChange, onFocus, onBlur, editable = true, isSecure, ...settings } = inputProps;
  const { prefixComponent, showRemainingChars, ...input } = settings;
  const { isFocused, focusHandlers } = useFocus({ onFocus, onBlur });
  const messageId = useId();
  const text = String(value);

  return (
    <View style={[styles.field, extStyles?.container]}>
      {label ? (
        <View style={extStyles?.labelWrapper}>
          <Text style={[styles.label, extStyles?.label]}>{label}</Text>
        </View>
      ) : null}
      <View
        style={[
          styles.box,
          !editable && lockedBox,
          extStyles?.inputWrapper,
          isFocused && [styles.focusedBox, extStyles?.activeInputWrapper],
          Boolean(errorMsg) && styles.wrongBox,
          isInfantAddRemove && extStyles?.infantmodalTextField,
        ]}
      >
        {prefixComponent}
        <TextInput
          {...input}
          value={text}
          onChangeText={(typed) => onInputChange?.(key, typed)}
          {...(editable && focusHandlers)}
          editable={editable}
          secureTextEntry={isSecure}
          autoComplete={autoComplete}
          spellCheck={false}
          placeholderTextColor={baseStyleGuide.placeHolderTextColor}
          aria-label={label}
          aria-invalid={Boolean(errorMsg)}
          aria-describedby={messageId}
          testID={testID}
          style={[styles.input, extStyles?.inputText]}
        />
        {suffixIcon}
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
