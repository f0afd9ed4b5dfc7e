import { type ComponentPropsWithRef, type ReactNode, useId, useState } from 'react';
import {
  type GestureResponderEvent,
  Keyboard,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { FloatingLabel } from '#/components/FloatingLabel';
import { InputBox } from '#/components/InputBox';
import { Text } from '#/components/Text';
import { TextInput } from '#/components/TextInput';
import { Touchable } from '#/components/Touchable';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type Helper = {
  readonly label: ReactNode;
  readonly onClick?: () => void;
  readonly testID?: string;
  readonly disabled?: boolean;
  readonly wrapperStyles?: StyleProp<ViewStyle>;
};

type Props = Pick<
  TextInputProps,
  'autoCorrect' | 'autoFocus' | 'keyboardType' | 'maxLength' | 'multiline' | 'numberOfLines' | 'onSubmitEditing'
> & {
  /** "First Name", "Last Name" and "Mobile Number" also limit what can be typed. */
  title?: string;
  content?: string;
  /** A text input; otherwise a value that opens a picker when pressed. */
  isTextInput?: boolean;
  onInputChange?(text: string, ...callBackArguments: unknown[]): void;
  onFocus?(...callBackArguments: unknown[]): void;
  onBlur?(...callBackArguments: unknown[]): void;
  callBackArguments?: readonly unknown[];
  onClickHandler?: (event: GestureResponderEvent) => void;
  editable?: boolean;
  isSecure?: boolean;
  toUpperCase?: boolean;
  autoComplete?: boolean | 'off';
  forwardedRef?: ComponentPropsWithRef<typeof TextInput>['ref'];
  inputKey?: string;
  errorMsg?: string;
  infoMsg?: string;
  isMandatory?: boolean;
  icon?: ReactNode;
  /** A second thing to press at the end of the row, such as a resend link. */
  helper?: Helper;
  testID?: string;
  labelStyles?: StyleProp<TextStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  innerTextContainer?: StyleProp<ViewStyle>;
  customStyles?: StyleProp<ViewStyle>;
  marginStyles?: boolean;
  initialFontSizeForLabel?: number;
  finalFontSizeForLabel?: number;
};

const onlyLetters = /^[A-Za-z\s]*$/;
const onlyDigits = /^[0-9]*$/;

function isAccepted(text: string, title = '', testID = '') {
  if (title === 'First Name' || title === 'Last Name') return onlyLetters.test(text);
  if (title === 'Mobile Number') return testID.includes('booking-page') || onlyDigits.test(text);
  return true;
}

type EntryProps = Props & { isFocused: boolean; setIsFocused: (isFocused: boolean) => void };

function TextEntry(props: EntryProps) {
  const { title, callBackArguments = [], editable = true, errorMsg, infoMsg, isFocused, setIsFocused } = props;
  const messagesId = useId();
  const inCase = (text: string) => (props.toUpperCase ? text.toUpperCase() : text);

  const change = (typed: string) => {
    if (!editable) Keyboard.dismiss();
    const text = inCase(typed);
    if (isAccepted(text, title, props.testID)) props.onInputChange?.(text, ...callBackArguments);
  };
  const focus = () => {
    if (!editable) Keyboard.dismiss();
    setIsFocused(true);
    props.onFocus?.(...callBackArguments);
  };
  const blur = () => {
    setIsFocused(false);
    props.onBlur?.(...callBackArguments);
  };

  return (
    <View style={[styles.entry, props.innerTextContainer]}>
      <TextInput
        key={props.inputKey}
        ref={props.forwardedRef}
        value={inCase(props.content ?? '')}
        onChangeText={change}
        onFocus={focus}
        onBlur={blur}
        onSubmitEditing={props.onSubmitEditing}
        editable={editable}
        secureTextEntry={props.isSecure}
        keyboardType={props.keyboardType}
        maxLength={props.maxLength}
        multiline={props.multiline}
        numberOfLines={props.numberOfLines}
        autoFocus={props.autoFocus}
        autoCorrect={props.autoCorrect ?? false}
        autoComplete={props.autoComplete === true ? 'name' : 'off'}
        aria-label={title}
        aria-required={props.isMandatory}
        aria-invalid={Boolean(errorMsg)}
        aria-describedby={messagesId}
        style={[
          baseStyleSheet.sectionInputStyle,
          props.textInputStyle,
          isFocused && styles.focusedInput,
          Boolean(errorMsg) && styles.wrongInput,
        ]}
      />
      <View id={messagesId} aria-live="polite">
        {errorMsg ? <Text style={styles.error}>{errorMsg}</Text> : null}
        {infoMsg ? <Text style={styles.info}>{infoMsg}</Text> : null}
      </View>
    </View>
  );
}

function DisplayValue({ title, content, labelStyles }: Props) {
  return content ? (
    <Text style={styles.value}>{content}</Text>
  ) : (
    <Text style={[styles.emptyValue, labelStyles]}>{title}</Text>
  );
}

export function CInput(props: Props) {
  const { title, content, isTextInput, onClickHandler, helper, testID } = props;
  const [isFocused, setIsFocused] = useState(false);

  const fieldStyle = [
    styles.field,
    props.marginStyles && styles.closeField,
    !isTextInput && Boolean(content) && styles.underlinedField,
    props.customStyles,
  ];
  const Box = isTextInput || !onClickHandler ? InputBox : Touchable;

  return (
    <Box onPress={onClickHandler} style={fieldStyle} testID={testID}>
      {isTextInput || content ? (
        <FloatingLabel
          text={title}
          isFloated={isFocused || Boolean(content)}
          restingFontSize={props.initialFontSizeForLabel ?? 16}
          floatedFontSize={props.finalFontSizeForLabel ?? 12}
          style={props.labelStyles}
        />
      ) : null}
      <View style={styles.row}>
        {isTextInput ? (
          <TextEntry {...props} isFocused={isFocused} setIsFocused={setIsFocused} />
        ) : (
          <DisplayValue {...props} />
        )}
        {props.icon}
        {props.isMandatory && <Text style={styles.mandatory}>*</Text>}
        {helper && (
          <Touchable
            onPress={helper.onClick}
            disabled={helper.disabled}
            testID={helper.testID}
            style={helper.wrapperStyles}
          >
            {helper.label}
          </Touchable>
        )}
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: 35 },
  closeField: { marginTop: 22 },
  underlinedField: { borderBottomWidth: 1, borderBottomColor: baseStyleGuide.baseLightTextColorWithOpacity(0.3) },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  entry: { flex: 1 },
  focusedInput: { borderBottomColor: baseStyleGuide.secondaryColor },
  wrongInput: {
    borderBottomWidth: 1,
    borderBottomColor: baseStyleGuide.error,
    ...Platform.select({ web: { caretColor: baseStyleGuide.error }, default: {} }),
  },
  error: { marginTop: 5, color: baseStyleGuide.error, fontSize: baseStyleGuide.extraSmallFontSize },
  info: { marginTop: 5, color: baseStyleGuide.primaryGreen, fontSize: baseStyleGuide.extraSmallFontSize },
  value: {
    color: baseStyleGuide.baseLightTextColor,
    fontSize: baseStyleGuide.mediumFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
  },
  emptyValue: { color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5), fontSize: baseStyleGuide.mediumFontSize },
  mandatory: { color: baseStyleGuide.error },
});
