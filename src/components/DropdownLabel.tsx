/*
 * Draws the trigger of a dropdown in one of two forms: a value to press, or a text field with a
 * floating title. Neither stores the value; both show the `label` they are given and report
 * presses or typing to the caller. The pressable form learns from `DropdownStateContext` whether
 * the panel is open, while the field takes `aria-expanded` from its `inputProps`.
 */
import { type ComponentPropsWithRef, isValidElement, type ReactElement, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { bareInput } from '#/components/bareInput';
import { FloatingLabel } from '#/components/FloatingLabel';
import { Text } from '#/components/Text';
import { TextInput } from '#/components/TextInput';
import { Touchable } from '#/components/Touchable';
import { useFocus } from '#/components/useFocus';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { DropdownStateContext } from './Dropdown';
import { lockedBox } from './lockedBox';

/**
 * Lists what a caller may set on the field. `InputLabel` spreads these first and its own props
 * after them, so `value`, `autoComplete` and the like are left out here: they would be overridden
 * anyway.
 */
type InputSettings = Pick<
  TextInputProps,
  | 'maxLength'
  | 'keyboardType'
  | 'autoFocus'
  | 'editable'
  | 'selectTextOnFocus'
  | 'placeholder'
  | 'onSubmitEditing'
  | 'blurOnSubmit'
  | 'onClick'
  | 'onKeyPress'
  | 'role'
  | 'aria-expanded'
  | 'aria-controls'
  | 'aria-activedescendant'
  | 'aria-autocomplete'
> & {
  readonly onInputChange?: (text: string) => void;
  readonly ref?: ComponentPropsWithRef<typeof TextInput>['ref'];
  readonly onFocus?: () => void;
};

type LookProps = {
  title: string;
  icon?: ReactNode;
  testID?: string;
  extStyles?: {
    readonly container?: StyleProp<ViewStyle>;
    readonly inputText?: StyleProp<TextStyle>;
  };
};

type ValueProps = LookProps & {
  /**
   * Tells the two forms apart; leaving it out means the pressable one.
   */
  isTextInput?: false;
  /** The current value; without one the title stands in its place. */
  label?: string | ReactElement;
  onClickHandler?: () => void;
  disabled?: boolean;
};

type InputProps = LookProps & {
  isTextInput: true;
  label?: string;
  inputProps?: InputSettings;
  /**
   * Called in addition to `inputProps.onKeyPress`, not in its place.
   */
  onKeypressBackspace?: TextInputProps['onKeyPress'];
};

/**
 * With a label, the title stands small above it; without one, the title takes the place of the
 * value in a paler colour. A label that is an element is drawn as it is, since it brings its own
 * text style.
 */
function ValueLabel({ title, label, icon, extStyles, ...props }: ValueProps) {
  // Outside a `Dropdown` this is `undefined`, and no expanded state is announced.
  const isOpen = useContext(DropdownStateContext);
  return (
    <Touchable
      aria-expanded={isOpen}
      onPress={() => props.onClickHandler?.()}
      disabled={props.disabled}
      testID={props.testID}
      style={[styles.box, props.disabled && lockedBox, extStyles?.container]}
    >
      {label ? (
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
      ) : null}
      <View style={baseStyleSheet.crsbWrapper}>
        {isValidElement(label) ? (
          label
        ) : (
          <Text style={[styles.value, !label && styles.restingTitle]} numberOfLines={1}>
            {label || title}
          </Text>
        )}
        {icon}
      </View>
    </Touchable>
  );
}

/**
 * The placeholder appears only while the field has focus: before that, the title rests in the same
 * place and the two would overlap. The title floats on focus and stays up as long as there is
 * text.
 */
function InputLabel({ title, label = '', icon, inputProps = {}, onKeypressBackspace, testID, extStyles }: InputProps) {
  // Takes out the handlers that need wrapping; what remains in `input` goes to the field
  // unchanged.
  const { onInputChange, onFocus, onKeyPress, ...input } = inputProps;
  // `onFocus` goes through `useFocus` because the field gets `focusHandlers` after the caller's
  // settings, and these track the focus for the border and the title.
  const { isFocused, focusHandlers } = useFocus({ onFocus });

  // A Backspace reaches both handlers, `onKeypressBackspace` first; other keys reach only
  // `onKeyPress`.
  const watchKeys: TextInputProps['onKeyPress'] = (event) => {
    if (event.nativeEvent.key === 'Backspace') onKeypressBackspace?.(event);
    onKeyPress?.(event);
  };

  return (
    <View style={[styles.box, styles.inputBox, isFocused && styles.focusedBox, extStyles?.container]}>
      <View style={styles.entry}>
        <TextInput
          {...input}
          placeholder={isFocused ? input.placeholder : undefined}
          value={label}
          onChangeText={(text) => onInputChange?.(text)}
          {...focusHandlers}
          onKeyPress={watchKeys}
          spellCheck={false}
          placeholderTextColor={baseStyleGuide.placeHolderTextColor}
          autoComplete="off"
          aria-label={title}
          testID={testID}
          style={[styles.input, extStyles?.inputText]}
        />
        <View style={styles.floatingTitle}>
          <FloatingLabel
            text={title}
            isFloated={isFocused || label !== ''}
            rise={10}
            restingFontSize={baseStyleGuide.mediumFontSize}
            floatedFontSize={extraSmallFontSize}
            style={styles.floatingTitleText}
          />
        </View>
      </View>
      {icon}
    </View>
  );
}

/** The trigger of a dropdown: a value to press, or a field to type in. */
export function DropdownLabel(props: ValueProps | InputProps) {
  // The forms are separate components, so each keeps to its own hooks. Switching `isTextInput` on
  // a mounted trigger builds it anew, and the focus is lost.
  return props.isTextInput ? <InputLabel {...props} /> : <ValueLabel {...props} />;
}

/**
 * Has to stand above `styles`, which reads these names while the module loads; the components read
 * them only when they render.
 */
const { boulderApproxColor, defaultPadding, extraSmallFontSize, pseudoMediumFontSize } = baseStyleGuide;

/**
 * `inputBox` gives up its left padding and `input` has it instead, so a press near the left border
 * still lands in the field. The title rests 18 from the top and rises by 10 to 8, and the
 * `paddingTop` of 14 moves the typed text down to make room for it.
 */
const styles = StyleSheet.create({
  box: {
    ...baseStyleSheet.fullBorder,
    justifyContent: 'center',
    height: 54,
    paddingHorizontal: defaultPadding,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.white,
  },
  title: { color: boulderApproxColor, fontSize: extraSmallFontSize },
  value: { flexShrink: 1, fontSize: pseudoMediumFontSize },
  restingTitle: { color: boulderApproxColor },
  inputBox: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 0 },
  entry: { flex: 1, height: '100%' },
  focusedBox: { borderColor: baseStyleGuide.secondaryColor },
  input: {
    ...bareInput,
    paddingTop: 14,
    paddingLeft: defaultPadding,
    fontSize: baseStyleGuide.regularFontSize,
  },
  floatingTitle: { position: 'absolute', top: 18, left: defaultPadding, right: 0 },
  floatingTitleText: { color: boulderApproxColor },
});
