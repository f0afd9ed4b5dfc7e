/*
 * Draws a form field around a ValuePicker, with an optional floating label, an error text and an
 * icon. The picked value is not kept here: selectedValue comes from the parent, which has to
 * update it when onInputChange reports a choice. The only state is the focus, which useFocus
 * tracks and which moves the label.
 */
import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { FloatingLabel } from '#/components/FloatingLabel';
import { InputBox } from '#/components/InputBox';
import { Text } from '#/components/Text';
import { useFocus } from '#/components/useFocus';
import { ValuePicker } from '#/components/ValuePicker';
import type { PickerOption } from '#/components/valuePickerProps';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  title?: string;
  /**
   * Affects the floating label only; what the picker shows as chosen comes from selectedValue.
   */
  content?: string;
  isTextInput?: boolean;
  selectedValue: string;
  optionValues: readonly PickerOption<string>[];
  onInputChange?(value: string, ...callBackArguments: unknown[]): void;
  onFocus?(...callBackArguments: unknown[]): void;
  onBlur?(...callBackArguments: unknown[]): void;
  /**
   * Appended to every input, focus and blur callback, so one handler can serve several fields.
   * With [2], choosing 'A' calls onInputChange('A', 2) and focusing calls onFocus(2).
   */
  callBackArguments?: readonly unknown[];
  onClickHandler?: (event: GestureResponderEvent) => void;
  errorMsg?: string;
  icon?: ReactNode;
  testID?: string;
  labelStyles?: StyleProp<TextStyle>;
  customStyles?: StyleProp<ViewStyle>;
};

export function CPicker({ title, content, selectedValue, callBackArguments = [], ...props }: Props) {
  const { isFocused, focusHandlers } = useFocus({
    onFocus: () => props.onFocus?.(...callBackArguments),
    onBlur: () => props.onBlur?.(...callBackArguments),
  });

  // The label is drawn if there is content or isTextInput is set. It rests at size 20 only while
  // content is an empty string and the field has no focus; undefined differs from '' and therefore
  // floats the label at once. The picker gets the title as its own label in either case.
  return (
    <InputBox onPress={props.onClickHandler} style={[styles.field, props.customStyles]} testID={props.testID}>
      {content || props.isTextInput ? (
        <FloatingLabel
          text={title}
          isFloated={isFocused || content !== ''}
          restingFontSize={20}
          floatedFontSize={14}
          style={props.labelStyles}
        />
      ) : null}
      <View style={styles.row}>
        <ValuePicker
          label={title ?? ''}
          selectedValue={selectedValue}
          options={props.optionValues}
          onChange={(value) => props.onInputChange?.(value, ...callBackArguments)}
          isOnLine
          {...focusHandlers}
          style={styles.picker}
        />
        <Text style={styles.error}>{props.errorMsg}</Text>
        {props.icon}
      </View>
    </InputBox>
  );
}

const styles = StyleSheet.create({
  field: {
    marginTop: baseStyleGuide.baseTopMargin,
    borderBottomWidth: 1,
    borderBottomColor: baseStyleGuide.baseDarkTextColorWithOpacity(0.12),
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  picker: { flex: 1 },
  error: { color: baseStyleGuide.error, fontSize: baseStyleGuide.extraSmallFontSize },
});
