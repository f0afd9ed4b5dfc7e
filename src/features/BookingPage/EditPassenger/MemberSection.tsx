/*
 * Asks for the traveller's frequent flyer entry, by email address or by mobile number. The form's
 * value decides which: a string gets the text input, an object the mobile field. Each field enters
 * a value of the same kind it was given, so typing never swaps one for the other.
 */
import { StyleSheet } from 'react-native';
import { CInput } from '#/components/CInput';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';
import { MobileField } from '../MobileField';
import { bookingPageTexts } from '../model/texts';
import { useTraveller } from './TravellerContext';

const texts = bookingPageTexts.editPassenger;

/** By which the loyalty club knows the traveller. */
export function MemberSection() {
  const { passenger, form, enter, messages, isLocked } = useTraveller();
  const { frequentFlyer } = form;
  const isChild = passenger.passengerTypeCode === 'CHD';
  // A child has this section only for an email entry, and then without the info text. With a
  // mobile entry the whole section is left out.
  if (isChild && typeof frequentFlyer !== 'string') return null;
  return (
    <Section title={texts.frequentFlyer}>
      {!isChild && <Text style={styles.info}>{texts.frequentFlyerInfo}</Text>}
      {typeof frequentFlyer === 'string' ? (
        <CInput
          isTextInput
          title={texts.memberEmail}
          content={frequentFlyer}
          onInputChange={(email) => enter({ frequentFlyer: email })}
          editable={!isLocked}
          keyboardType="email-address"
          errorMsg={messages.frequentFlyerNo}
          testID="traveller-member-email"
        />
      ) : (
        <MobileField
          title={texts.memberMobile}
          mobile={frequentFlyer}
          enter={(mobile) => enter({ frequentFlyer: mobile })}
          editable={!isLocked}
          errorMsg={messages.frequentFlyerNo}
          testID="member-mobile"
        />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  info: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
});
