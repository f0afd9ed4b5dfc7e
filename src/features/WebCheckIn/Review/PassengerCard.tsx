/*
 * Lays out the form of one passenger on one journey: contact fields, passports on an international
 * booking, and the choice to share the primary traveller's address. The values and messages come
 * from the parent and changes go back through `enter`, so the card keeps no state. Passport
 * changes are first merged into a whole passport here. A nationality is not typed: the card only
 * reports whose is wanted, and the parent shows the list.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Checkbox } from '#/components/Checkbox';
import { CInput } from '#/components/CInput';
import { Text } from '#/components/Text';
import type { Booking, Journey, Passenger } from '#/types/booking';
import { birthdaysOf, infantBirthdays } from '#/utils/booking/birthdays';
import { marketOf } from '#/utils/booking/segments';
import { infantNameFormat } from '#/utils/booking/travellerNames';
import { baseStyleGuide } from '#/utils/styleGuide';
import {
  findPassport,
  hasAddress,
  type Passport,
  type ReviewEntry,
  type ReviewMessages,
} from '../model/rules/reviewForm';
import { CodeField, EmailField, MobileField } from './ContactFields';
import { PassportFields } from './PassportFields';

/** Whose nationality is being chosen. */
export type PassportOwner = 'passport' | 'infantPassport';

type Props = {
  booking: Booking;
  journey: Journey;
  passenger: Passenger;
  /** Counted from 1. */
  place: number;
  entry: ReviewEntry;
  /**
   * Empty until the parent wants problems shown, so the messages of either passport can be
   * undefined.
   */
  messages: ReviewMessages;
  enter: (change: Partial<ReviewEntry>) => void;
  onNationality: (owner: PassportOwner) => void;
  /**
   * Belongs on the outermost view: the parent scrolls to the card by the position reported here.
   */
  onLayout: ViewProps['onLayout'];
};

/** How one passenger is reached on a journey, and the passport shown on it. */
export function PassengerCard({ booking, journey, passenger, place, entry, messages, enter, ...props }: Props) {
  const { passengerKey, name, infant, travelDocuments } = passenger;
  const isPrimary = passengerKey === booking.primaryPassengerKey;
  // Asks about the booking, not this journey, so a domestic leg of an international booking shows
  // the passport fields too.
  const isAbroad = booking.flags.isInternational.booking;
  // Holds the journey as well, since the same passenger has a card on every journey they check in
  // for.
  const testID = `pax-id-${journey.journeyKey}-${passengerKey}`;

  const contactProps = { entry, messages, enter, testID };
  const passportProps = (owner: PassportOwner) => ({
    booking,
    passport: entry[owner],
    messages: messages[owner],
    // The parent merges only the top level of an entry. Sending `{ number }` by itself as the
    // passport would drop the date of birth, the expiry date and the nationality, so the other
    // fields are copied in first.
    enter: (change: Partial<Passport>) => enter({ [owner]: { ...entry[owner], ...change } }),
    onNationality: () => props.onNationality(owner),
    testID: `${testID}-${owner}`,
  });

  // Whether a nationality is known is read from the booking's travel documents, not from the
  // entry. One that was chosen on this page therefore stays open to change, while one from the
  // booking is locked. The address box is left out for the primary traveller, whose address is the
  // one to share.
  return (
    <View style={styles.card} onLayout={props.onLayout} testID={testID}>
      <View style={styles.head}>
        <Text role="heading" aria-level={3} style={styles.title}>
          {`Traveller ${place}${isPrimary ? ' (Primary)' : ''}`}
        </Text>
        <Text style={styles.route}>{marketOf(journey, ' - ')}</Text>
      </View>
      <CInput isTextInput title="Passenger Name" content={`${name?.first} ${name?.last}`} editable={false} />
      {infant?.name && <Text style={styles.route}>{`(with infant ${infantNameFormat(infant.name)})`}</Text>}
      <EmailField {...contactProps} isMandatory />
      <View style={styles.mobile}>
        <CodeField {...contactProps} />
        <MobileField {...contactProps} />
      </View>
      {isAbroad && (
        <PassportFields
          {...passportProps('passport')}
          birthdays={birthdaysOf(booking, passenger)}
          isNationalityKnown={Boolean(findPassport(travelDocuments)?.nationality)}
        />
      )}
      {isAbroad && infant && (
        <>
          <Text role="heading" aria-level={4} style={styles.title}>
            Infant Travel Documents
          </Text>
          <PassportFields
            {...passportProps('infantPassport')}
            owner="Infant "
            birthdays={infantBirthdays(booking)}
            isNationalityKnown={Boolean(findPassport(infant.travelDocuments)?.nationality)}
          />
        </>
      )}
      {!isPrimary && hasAddress(booking, journey.journeyKey) && (
        <Checkbox
          isRound
          label="Address is same as Primary Traveller"
          isSelected={entry.isAddressSame}
          onSelect={(isAddressSame) => enter({ isAddressSame })}
          testID={`${testID}-address`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 20, padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  title: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  route: { color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
  mobile: { flexDirection: 'row', gap: 16 },
});
