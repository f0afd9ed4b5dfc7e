/*
 * Draws a form field that is either a text input or a value shown as text, which can be pressed
 * when a handler is given. `CInput` keeps the focus state, because both the floating label and the
 * border of the input depend on it, and passes it down to `TextEntry`. The text itself belongs to
 * the caller: typing goes out through `onInputChange` and stays only if it comes back as
 * `content`. Messages under a text input are tied to it by a generated id.
 */
import { type ComponentProps, type ComponentPropsWithRef, type ReactNode, useId } from 'react';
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
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { FloatingLabel } from './FloatingLabel';
import { InputBox } from './InputBox';
import { Text } from './Text';
import { TextInput } from './TextInput';
import { Touchable } from './Touchable';
import { useFocus } from './useFocus';

type Helper = {
  readonly label: ReactNode;
  readonly onClick?: () => void;
  readonly testID?: string;
  readonly disabled?: boolean;
};

type Props = Pick<
  ComponentProps<typeof TextInput>,
  'autoCorrect' | 'autoFocus' | 'isCode' | 'keyboardType' | 'multiline' | 'onSubmitEditing' | 'read'
> & {
  /**
   * Serves as the floating label, as the input's name for screen readers, and as the text of an
   * empty value that isn't an input.
   */
  title?: string;
  content?: string;
  /** A text input; otherwise a value that opens a picker when pressed. */
  isTextInput?: boolean;
  onInputChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onClickHandler?: (event: GestureResponderEvent) => void;
  editable?: boolean;
  /**
   * Has three states: true hides the text, an explicit false means a password that is being shown
   * and turns off automatic capitals, and leaving it out does neither.
   */
  isSecure?: boolean;
  /** What the device may fill in by itself: nothing unless told, and a name for `true`. */
  autoComplete?: boolean | TextInputProps['autoComplete'];
  forwardedRef?: ComponentPropsWithRef<typeof TextInput>['ref'];
  /**
   * Shown for text inputs only, where it also gives the border the error colour and sets
   * `aria-invalid`. It doesn't replace `infoMsg`: both can show at once.
   */
  errorMsg?: string;
  infoMsg?: string;
  isMandatory?: boolean;
  icon?: ReactNode;
  /** A second thing to press at the end of the row, such as a resend link. */
  helper?: Helper;
  testID?: string;
  labelStyles?: StyleProp<TextStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  customStyles?: StyleProp<ViewStyle>;
  marginStyles?: boolean;
};

/** A password that shows is not to begin with a capital by itself. */
const plainPassword = { autoCapitalize: 'none' } as const;

type EntryProps = Props & ReturnType<typeof useFocus> & { messagesId: string };

/**
 * Gets the props as the caller wrote them, so the default of `editable` is repeated here. Focus
 * events have to go through `focusHandlers`, since `useFocus` was given the caller's callbacks and
 * also provides `isFocused`. Among the styles the error comes last, so a focused field with an
 * error keeps the error colour on its border.
 */
function TextEntry(props: EntryProps) {
  const { title, editable = true, errorMsg } = props;

  const change = (text: string) => {
    if (!editable) Keyboard.dismiss();
    props.onInputChange?.(text);
  };

  return (
    <View style={styles.entry}>
      <TextInput
        ref={props.forwardedRef}
        value={props.content ?? ''}
        onChangeText={change}
        {...props.focusHandlers}
        onSubmitEditing={props.onSubmitEditing}
        editable={editable}
        secureTextEntry={props.isSecure}
        keyboardType={props.keyboardType}
        read={props.read}
        isCode={props.isCode}
        multiline={props.multiline}
        autoFocus={props.autoFocus}
        {...(props.isSecure === false && plainPassword)}
        autoCorrect={props.autoCorrect ?? false}
        autoComplete={props.autoComplete === true ? 'name' : props.autoComplete || 'off'}
        aria-label={title}
        aria-required={props.isMandatory}
        aria-invalid={Boolean(errorMsg)}
        aria-describedby={props.messagesId}
        style={[
          baseStyleSheet.sectionInputStyle,
          props.textInputStyle,
          !editable && styles.lockedInput,
          props.isFocused && styles.focusedInput,
          Boolean(errorMsg) && styles.wrongInput,
        ]}
      />
    </View>
  );
}

/**
 * With the title 'City' and no content it shows 'City' as a placeholder; here `labelStyles` apply
 * to that placeholder alone, not to a chosen value.
 */
function DisplayValue({ title, content, labelStyles }: Props) {
  return content ? (
    <Text style={styles.value}>{content}</Text>
  ) : (
    <Text style={[styles.emptyValue, labelStyles]}>{title}</Text>
  );
}

export function CInput(props: Props) {
  const { title, content, isTextInput, onClickHandler, helper, errorMsg, infoMsg, testID } = props;
  const { editable = true } = props;
  // Links the message area to the input through `aria-describedby`. A text input has the area even
  // without messages, so the id has a target and the live region is there before the first text
  // arrives.
  const messagesId = useId();
  const focus = useFocus({
    onFocus: () => {
      if (!editable) Keyboard.dismiss();
      props.onFocus?.();
    },
    onBlur: props.onBlur,
  });

  const fieldStyle = [
    styles.field,
    props.marginStyles && styles.closeField,
    !isTextInput && Boolean(content) && styles.underlinedField,
    props.customStyles,
  ];
  // Only a value with a handler becomes a `Touchable`; a text input gets an `InputBox` even when
  // it has a handler.
  const Box = isTextInput || !onClickHandler ? InputBox : Touchable;

  // An empty value gets no floating label, since `DisplayValue` already shows the title and it
  // would appear twice.
  return (
    <Box onPress={onClickHandler} style={fieldStyle} testID={testID}>
      {isTextInput || content ? (
        <FloatingLabel
          text={title}
          isFloated={focus.isFocused || Boolean(content)}
          restingFontSize={16}
          floatedFontSize={12}
          style={props.labelStyles}
        />
      ) : null}
      <View style={styles.row}>
        {isTextInput ? <TextEntry {...props} {...focus} messagesId={messagesId} /> : <DisplayValue {...props} />}
        {props.icon}
        {props.isMandatory && <Text style={styles.mandatory}>*</Text>}
        {helper && (
          <Touchable onPress={helper.onClick} hitSlop={12} disabled={helper.disabled} testID={helper.testID}>
            {helper.label}
          </Touchable>
        )}
      </View>
      {isTextInput && (
        <View id={messagesId} aria-live="polite">
          {errorMsg ? <Text style={baseStyleSheet.fieldMessage}>{errorMsg}</Text> : null}
          {infoMsg ? <Text style={styles.info}>{infoMsg}</Text> : null}
        </View>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: 35 },
  closeField: { marginTop: 22 },
  underlinedField: { borderBottomWidth: 1, borderBottomColor: baseStyleGuide.baseLightTextColorWithOpacity(0.3) },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  entry: { flex: 1 },
  lockedInput: { color: baseStyleGuide.boulderApproxColor },
  focusedInput: { borderBottomColor: baseStyleGuide.secondaryColor },
  wrongInput: {
    borderBottomWidth: 1,
    borderBottomColor: baseStyleGuide.error,
    ...Platform.select({ web: { caretColor: baseStyleGuide.error }, default: {} }),
  },
  info: { marginTop: 5, color: baseStyleGuide.primaryGreen, fontSize: baseStyleGuide.extraSmallFontSize },
  value: {
    color: baseStyleGuide.baseLightTextColor,
    fontSize: baseStyleGuide.mediumFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
  },
  emptyValue: { color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5), fontSize: baseStyleGuide.mediumFontSize },
  mandatory: { color: baseStyleGuide.error },
});
