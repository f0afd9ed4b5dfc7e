/*
 * Offers the wheelchair types for one passenger and, once a type is held, the reasons for it. What
 * is held, what is on offer and whether it is paid are derived from the add-ons on each render.
 * Choices leave through change, so the form stores nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { ValuePicker } from '#/components/ValuePicker';
import type { Place } from '#/types/addons';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { isPaid } from '../model/rules/paid';
import { type Change, chooseType, sitsAtExit, wheelChairOf, wheelChairTypes } from '../model/rules/wheelchairChoice';
import { Reasons } from './Reasons';

const AT_EXIT =
  'You have opted for Emergency row seats. Special Assistance Service is not applicable for these seats. Please change your seats and try again.';

const NONE_LEFT = 'No wheelchair is left for this journey.';

/** The wheelchair of one passenger. One that was booked before stays as it is. */
export function WheelChairForm({ place, change }: { place: Place; change: Change }) {
  const addons = useAddons();
  const addonsFlow = useAddonsFlow();
  const held = wheelChairOf(addons, place);
  const types = wheelChairTypes(addons, place);
  // Paid means locked: the flag disables the picker here and the fields in Reasons.
  const isBooked = held !== undefined && isPaid(addonsFlow, held);

  // Replaces the whole form, even if a wheelchair is held. It stands below the hooks, because
  // React needs them to run in the same order on each render.
  if (sitsAtExit(addons, place)) return <Text style={[styles.form, baseStyleSheet.errorFonts]}>{AT_EXIT}</Text>;
  // Types on offer and the held wheelchair are independent. With no types but one held, the picker
  // is disabled, the reasons still show and the "none left" text stays away. A picked code that
  // matches no type reaches chooseType as undefined.
  return (
    <View style={styles.form}>
      <Text style={baseStyleSheet.regularBlackSemiBoldFonts}>WheelChair Type:</Text>
      <ValuePicker
        label="WheelChair Type"
        selectedValue={held?.ssrCode ?? ''}
        options={[
          { label: 'Select Type', value: '' },
          ...types.map(({ name, ssrCode }) => ({ label: name, value: ssrCode })),
        ]}
        onChange={(code) =>
          change((current, at) =>
            chooseType(
              current,
              at,
              types.find(({ ssrCode }) => ssrCode === code),
            ),
          )
        }
        disabled={isBooked || types.length === 0}
        testID="wheelchair-type"
      />
      {types.length === 0 && !held && <Text style={baseStyleSheet.smallBlackNormalFonts}>{NONE_LEFT}</Text>}
      {held?.ssrCode ? <Reasons held={held} isBooked={isBooked} change={change} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12, padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
});
