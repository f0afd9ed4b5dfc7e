/*
 * Shows a date as a pressable text that opens a calendar panel under the field. Pressing the text,
 * choosing a day or clicking outside all go through `turn`, which keeps the open state and the
 * owner's focus callbacks in step. The surrounding box is drawn as focused for as long as the
 * panel is open, and the value itself stays with the owner.
 */
import { type ComponentProps, Suspense, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { lazyPart } from '#/components/lazyScreen';
import { OutsideAlerter } from '#/components/OutsideAlerter';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { type DateInput, dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { WebDatePicker } from '../WebDatePicker';
import { FieldBox } from './FieldBox';
import type { FieldProps } from './fieldProps';

export type DateEntryProps = FieldProps & {
  variant: 'datepicker';
  value?: DateInput;
  onChangeText?: (day: Date) => void;
  transformFunc?: (date: DateInput) => string;
  /**
   * `onSelect` is left out because the field supplies its own, which also closes the panel.
   */
  pickerProps: Omit<ComponentProps<typeof WebDatePicker>, 'onSelect'>;
};

/**
 * The dynamic import keeps the calendar's code out of this module's own loading; the `import type`
 * above leaves nothing at run time. The named export is wrapped as `default` for the loader.
 */
const Calendar = lazyPart(async () => ({ default: (await import('../WebDatePicker')).WebDatePicker }));

const inWords = (date: DateInput) => dateUtils.format(date, 'D MMM YYYY');

/** A date that only the calendar changes. */
export function DateEntry({ value, onChangeText, transformFunc = inWords, pickerProps, ...field }: DateEntryProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Ties the control to its message: `FieldBox` gives the message this id, and the control names
  // it in `aria-describedby`.
  const messageId = useId();
  // Empty without a value, which brings up the placeholder. The text is also part of the
  // accessible name: the label "Departure" and "5 Mar 2030" give "Departure 5 Mar 2030".
  const text = value ? transformFunc(value) : '';

  const turn = (opens: boolean) => {
    setIsOpen(opens);
    // Blur is reported on closing only, and only if the field asks for it, ahead of
    // `onFocusChanged`, which hears of both directions.
    if (!opens && field.enableOnBlur) field.onBlurEvent?.();
    field.onFocusChanged?.(opens);
  };
  const select = (day: Date) => {
    // The new day is reported before the panel closes, so `onChangeText` comes ahead of the blur
    // and focus callbacks.
    onChangeText?.(day);
    turn(false);
  };

  return (
    <OutsideAlerter visible={isOpen} onClickHandler={() => turn(false)}>
      <FieldBox {...field} isFocused={isOpen} messageId={messageId}>
        <Touchable
          aria-label={`${field.label ?? ''} ${text}`.trim()}
          aria-haspopup="dialog"
          aria-expanded={isOpen}
          aria-describedby={messageId}
          onPress={() => turn(!isOpen)}
          disabled={field.disabled}
          testID={field.testID}
          style={[styles.value, field.isInfantAddRemove && styles.closeValue]}
        >
          <Text style={[!text && styles.placeholder, field.extStyles?.input]}>
            {text || field.inputProps?.placeholder}
          </Text>
        </Touchable>
        {isOpen && (
          <View style={styles.panel}>
            <Suspense fallback={null}>
              <Calendar {...pickerProps} onSelect={select} />
            </Suspense>
          </View>
        )}
      </FieldBox>
    </OutsideAlerter>
  );
}

/**
 * The panel is absolute at `top: '100%'`, so opening it covers what lies below instead of pushing
 * it down.
 */
const styles = StyleSheet.create({
  value: { flex: 1, minHeight: 42, justifyContent: 'center', paddingHorizontal: baseStyleGuide.defaultPadding },
  closeValue: { paddingHorizontal: 10 },
  placeholder: { color: baseStyleGuide.placeHolderTextColor },
  panel: {
    position: 'absolute',
    top: '100%',
    zIndex: 9,
    marginTop: 5,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.white,
    boxShadow: `0px 2px 4px 2px ${baseStyleGuide.galleryApproxColor}`,
  },
});
