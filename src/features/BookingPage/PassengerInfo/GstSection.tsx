/*
 * Offers a switch for GST details and, while it is on, the three fields for them. The switch, the
 * values and the messages all live in the store; the parent is told of each switch as well. The
 * section is absent when the booking doesn't call for GST.
 */
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CInput } from '#/components/CInput';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { ToggleSwitch } from '#/components/ToggleSwitch';
import { flowOfBookingSteps } from '#/utils/booking/flow';
import { baseStyleGuide } from '#/utils/styleGuide';
import { addGSTLocally, toggleGSTInfoVisibility } from '../model/actions';
import { isGstAsked, selectGstForm, selectIsGstOn } from '../model/rules/gstForm';
import { selectGstMessages } from '../model/selectors';
import { bookingPageTexts } from '../model/texts';
import { useCurrentBooking } from '../useCurrentBooking';

const texts = bookingPageTexts.passengerInfoScreen;

/**
 * Each name serves as the key into the texts, the values and the messages, and as the key of the
 * dispatched entry, so it must match in all of them. The order here is the order on screen.
 */
const fields = ['gstIDNumber', 'companyName', 'officialEmail'] as const;

/** For travellers whose company wants an invoice for its taxes. */
export function GstSection({ onToggle }: { onToggle: (isOn: boolean) => void }) {
  const dispatch = useDispatch();
  const booking = useCurrentBooking();
  const isOn = useSelector(selectIsGstOn);
  const details = useSelector(selectGstForm);
  const messages = useSelector(selectGstMessages);
  // A fare that was held without names has no GST number yet, and can still get one.
  const isNumberFinal = flowOfBookingSteps(booking) === 'tripDetailsFlow' && Boolean(booking.contacts.G);
  // The store is updated first, so a parent that reads it in onToggle finds the new value.
  const toggle = (isNowOn: boolean) => {
    dispatch(toggleGSTInfoVisibility(isNowOn));
    onToggle(isNowOn);
  };
  // Has to come after the hooks above, or their number would change between renders.
  if (!isGstAsked(booking)) return null;
  return (
    <Section
      title={texts.gstTitle}
      info={texts.gstSubInfo}
      side={<ToggleSwitch isOn={isOn} onToggle={toggle} accessibilityLabel={texts.gstTitle} testID="gst-switch" />}
    >
      <Text style={styles.note}>{texts.gstNote}</Text>
      {isOn &&
        fields.map((field) => (
          <CInput
            key={field}
            isTextInput
            title={texts[field]}
            content={details[field]}
            onInputChange={(text) => dispatch(addGSTLocally({ [field]: text }))}
            isCode={field === 'gstIDNumber'}
            editable={field !== 'gstIDNumber' || !isNumberFinal}
            keyboardType={field === 'officialEmail' ? 'email-address' : undefined}
            errorMsg={messages[field]}
            testID={`gst-${field}`}
          />
        ))}
    </Section>
  );
}

/**
 * The note that this styles stays visible while the switch is off.
 */
const styles = StyleSheet.create({
  note: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5) },
});
