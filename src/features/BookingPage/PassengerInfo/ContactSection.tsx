/*
 * Edits the contact of the booking. Values and messages are both read from the store, and each
 * change is dispatched as a partial entry, so nothing is kept here. The step the booking is in
 * decides which fields are open.
 */
import { useDispatch, useSelector } from 'react-redux';
import { CInput } from '#/components/CInput';
import { Section } from '#/components/Section';
import { NameFields } from '#/shared/NameFields';
import { TitleChoice, titleChoices } from '#/shared/TitleChoice';
import { flowOfBookingSteps } from '#/utils/booking/flow';
import { MobileField } from '../MobileField';
import { updatePassengerContactDetailsLocally } from '../model/actions';
import { selectContactForm } from '../model/rules/contactForm';
import { selectContactMessages } from '../model/selectors';
import { bookingPageTexts } from '../model/texts';
import type { ContactForm } from '../model/types';
import { useCurrentBooking } from '../useCurrentBooking';

/**
 * Shares its group of texts with the other sections of this page.
 */
const texts = bookingPageTexts.passengerInfoScreen;

/** Who gets the ticket. Once the booking has been made, only the title can still change. */
export function ContactSection() {
  const dispatch = useDispatch();
  const contact = useSelector(selectContactForm);
  // The messages have names of their own: email belongs to the form's emailAddress, and
  // phoneNumber to its mobile.
  const messages = useSelector(selectContactMessages);
  const flow = flowOfBookingSteps(useCurrentBooking());
  // Names, email and mobile are open in the booking flow alone. The title has a looser rule and
  // closes only in the modification flow, so in the trip details flow it is the one field left
  // open.
  const editable = flow === 'bookingFlow';
  // Takes only the fields that changed, such as the title alone, which lets all inputs share it.
  const enter = (entries: Partial<ContactForm>) => dispatch(updatePassengerContactDetailsLocally(entries));

  return (
    <Section title={texts.contactSectionTitle} info={texts.contactSectionInfo}>
      <TitleChoice
        titles={titleChoices}
        title={contact.title}
        onChoose={(title) => enter({ title })}
        disabled={flow === 'modificationFlow'}
      />
      <NameFields names={contact} messages={messages} enter={enter} editable={editable} testID="contact" />
      <CInput
        isTextInput
        title={texts.contactEmailTitle}
        content={contact.emailAddress}
        onInputChange={(emailAddress) => enter({ emailAddress })}
        editable={editable}
        keyboardType="email-address"
        errorMsg={messages.email}
        testID="contact-email"
      />
      <MobileField
        title={texts.contactMobileTitle}
        mobile={contact.mobile}
        enter={(mobile) => enter({ mobile })}
        editable={editable}
        errorMsg={messages.phoneNumber}
        testID="contact-mobile"
      />
    </Section>
  );
}
