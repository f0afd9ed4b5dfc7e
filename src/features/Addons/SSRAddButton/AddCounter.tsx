/*
 * Renders a control that changes shape with the count: one wide Add button at zero, one wide
 * Remove button where a single unit is all there can be or the first unit is free, and otherwise a
 * minus, the number and a plus. The count itself lives with the caller: a press only calls
 * onIncrement or onDecrement, and the new shape follows once another count comes in. Since that
 * can unmount the very control that was pressed, a ref and a press flag carry the focus over to
 * one that remains.
 */
import { useLayoutEffect, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { AddIcon, SubtractIcon } from '#/icons';
import { takeLostFocus } from '#/platform/focus';
import { baseStyleGuide } from '#/utils/styleGuide';
import { disabledFrame, frame } from './frame';
import { type CounterProps, ssrAddButtonTexts } from './props';

type Props = CounterProps & {
  disabled?: boolean;
  /** Leaves a gap in place of the plus once no more can be added. */
  keepsPlaceOfPlus?: boolean;
  testID?: string;
};

/** A press can do away with the control that was pressed: another one then takes its focus. */
function useHeir(count: number) {
  const heir = useRef<View>(null);
  const isPressed = useRef(false);
  // Runs after the new shape is mounted but before it is painted, so the ref already points at a
  // control of that shape. A count that changes without a press leaves the focus alone.
  useLayoutEffect(() => {
    if (isPressed.current) takeLostFocus(heir.current);
    isPressed.current = false;
  }, [count]);
  const notingPress = (press?: (event: GestureResponderEvent) => void) => (event: GestureResponderEvent) => {
    isPressed.current = true;
    press?.(event);
  };
  return { heir, notingPress };
}

function labelOf(count: number, isRemovable: boolean) {
  if (isRemovable) return ssrAddButtonTexts.remove.toUpperCase();
  return count > 0 ? String(count) : ssrAddButtonTexts.add.toUpperCase();
}

/** Adds an item that may be taken several times. */
export function AddCounter({ count = 0, incrementMax, disabled, keepsPlaceOfPlus, extStyles, ...props }: Props) {
  // With a limit of 3 and a price of 0, a count of 1 shows Remove and a count of 2 shows the
  // steps. With a price of 200 the steps show from 1 on, unless the limit is 1.
  const isRemovable = count > 0 && (incrementMax === 1 || (props.itemPrice === 0 && count === 1));
  const hasSteps = count > 0 && !isRemovable;
  // Without an incrementMax this stays false, so the plus never goes away.
  const isFull = count === incrementMax;
  const label = labelOf(count, isRemovable);
  const text = (
    <Text
      style={[
        styles.label,
        count === 0 && styles.add,
        isRemovable && styles.remove,
        disabled && styles.disabled,
        extStyles?.btnText,
      ]}
    >
      {props.btnTextSuffix ? `${label} ${props.btnTextSuffix}` : label}
    </Text>
  );
  // One ref serves whichever control is left: the wide button, the plus, or the minus at the
  // limit. With a limit of 3, the plus pressed at 2 disappears and the minus inherits.
  const { heir, notingPress } = useHeir(count);
  const add = notingPress(props.onIncrement);
  const remove = notingPress(props.onDecrement);

  return (
    <View style={[frame, disabled && disabledFrame, extStyles?.button]}>
      {hasSteps && (
        <Touchable ref={isFull ? heir : undefined} aria-label="One less" onPress={remove} style={styles.step}>
          <SubtractIcon width={8} height={4} viewBox="0 0 12 2" fill={primaryGreen} />
        </Touchable>
      )}
      <View aria-live="polite" style={styles.main}>
        {hasSteps ? (
          text
        ) : (
          <Touchable
            ref={heir}
            onPress={isRemovable ? remove : add}
            disabled={disabled}
            testID={props.testID}
            style={styles.button}
          >
            {text}
          </Touchable>
        )}
      </View>
      {hasSteps && !isFull && (
        <Touchable
          ref={heir}
          aria-label="One more"
          onPress={add}
          disabled={props.totalMealsCount}
          style={[styles.step, props.totalMealsCount && styles.locked]}
        >
          <AddIcon width={8} height={8} viewBox="0 0 12 12" fill={primaryGreen} />
        </Touchable>
      )}
      {hasSteps && isFull && keepsPlaceOfPlus && <View style={styles.step} />}
    </View>
  );
}

const { primaryGreen } = baseStyleGuide;

const styles = StyleSheet.create({
  step: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  locked: { opacity: 0.4 },
  main: { flex: 2, justifyContent: 'center' },
  button: { flex: 1, justifyContent: 'center' },
  label: { textAlign: 'center', fontSize: baseStyleGuide.mediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  add: { color: primaryGreen },
  remove: { color: baseStyleGuide.error, fontSize: baseStyleGuide.pseudoMediumFontSize },
  disabled: { color: baseStyleGuide.dustyGrayApproxColor },
});
