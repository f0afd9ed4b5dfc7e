/*
 * Offers automatic check-in as a single radio button, or nothing where the model has no such
 * option for these add-ons and this flow. The model supplies the label and the state, and a press
 * goes to `useAutoCheckIn`.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { RadioButton } from '#/components/RadioButton';
import { Text } from '#/components/Text';
import { MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { autoCheckInOption } from '../model/autoCheckIn';
import { useAutoCheckIn } from '../useAutoCheckIn';

/** Leaves the choice of seats to the airline. */
export function AutoCheckInOption() {
  const option = autoCheckInOption(useAddons(), useAddonsFlow(), useContext(MetaInfoContext));
  const switchAutoCheckIn = useAutoCheckIn();
  // Must stay below the hooks, which have to run in the same order on every drawing.
  if (!option) return null;

  // Unlike a usual radio button, this one can be switched off again: pressing it asks for the
  // opposite of the present state.
  return (
    <RadioButton
      isSelected={option.isChosen}
      onSelect={() => switchAutoCheckIn(!option.isChosen)}
      disabled={option.isClosed}
      testID="auto-check-in"
      style={{ container: styles.option }}
    >
      <Text style={styles.label}>{option.label}</Text>
    </RadioButton>
  );
}

const styles = StyleSheet.create({
  option: { gap: 12, padding: baseStyleGuide.defaultPadding, paddingTop: 0 },
  label: { ...baseStyleSheet.smallBlackNormalFonts, flex: 1 },
});
