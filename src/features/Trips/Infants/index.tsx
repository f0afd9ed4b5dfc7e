/*
 * Lets infants be taken off a booking or added to it. `useInfants` holds the rules and the lists;
 * the components here draw them and pass each press back. Rows come in two groups, first the
 * booked infants that stay and then the new ones, numbered straight through. Booked infants are
 * shown as text, new ones as fields, and nothing is sent until Continue calls `proceed`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { navigation } from '#/platform/navigation';
import { InfantRow } from '#/shared/InfantRow';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import type { Passenger } from '#/types/booking';
import { isBookingInternational } from '#/utils/booking/classification';
import { isValidForAddRemoveInfant } from '#/utils/booking/passengers';
import { infantNameFormat, nameOf } from '#/utils/booking/travellerNames';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { selectTrips } from '../model/selectors';
import { useOpenBooking } from '../useOpenBooking';
import { NewInfantFields } from './NewInfantFields';
import { type KeptInfants, useInfants } from './useInfants';

/**
 * Takes the adult, not the infant, because the infant is stored on the passenger it travels with.
 * A missing name or birth date just leaves its line out.
 */
function BookedInfant({ passenger }: { passenger: Passenger }) {
  const { infant } = passenger;
  return (
    <View style={styles.booked}>
      {infant?.name && <Text>{infantNameFormat(infant.name)}</Text>}
      {infant?.dateOfBirth && <Text>{`Born on ${dateUtils.format(infant.dateOfBirth, 'D MMM YYYY')}`}</Text>}
      <Text>{`Travelling with ${nameOf(passenger)}`}</Text>
    </View>
  );
}

/**
 * Derived from the hook, so the rows follow when what it returns changes.
 */
type Infants = ReturnType<typeof useInfants>;
type RowProps = { infants: Infants; index: number; onRemove: () => void; children: ReactNode };

/**
 * `openIndex` is a single number shared by all rows, so at most one row is open at a time. The
 * title counts from one: index 0 reads "Infant 1".
 */
const Row = ({ infants: { openIndex, toggle }, index, onRemove, children }: RowProps) => (
  <InfantRow title={`Infant ${index + 1}`} isOpen={index === openIndex} toggle={() => toggle(index)}>
    {children}
    <CButton buttonType="outline" actionText="Remove Infant" onPress={onRemove} customStyles={styles.remove} />
  </InfantRow>
);

/** Those on the trip can only be taken off. */
function InfantRows({ infants }: { infants: Infants }) {
  // The two groups are removed differently: `takeOff` wants the passenger's key, `drop` the place
  // within `added`.
  const { days, staying, added, isChecked, takeOff, drop, enter, companionsOf } = infants;
  return (
    <>
      {staying.map((passenger, index) => {
        const { passengerKey } = passenger;
        return (
          <Row key={passengerKey} infants={infants} index={index} onRemove={() => takeOff(passengerKey)}>
            <BookedInfant passenger={passenger} />
          </Row>
        );
      })}
      {added.map((infant, place) => {
        // Continues the count after the booked infants. With two staying, the first new one has
        // place 0 but index 2, and reads "Infant 3". `toggle` needs this index, while `drop` and
        // `enter` need the place; mixing them up would reach the wrong infant.
        const index = staying.length + place;
        return (
          <Row key={index} infants={infants} index={index} onRemove={() => drop(place)}>
            <NewInfantFields
              infant={infant}
              isChecked={isChecked}
              days={days}
              adults={companionsOf(infant)}
              enter={(entries) => enter(place, entries)}
            />
          </Row>
        );
      })}
    </>
  );
}

/** Infants come along on a booked trip, or stay at home. */
export default function AddRemoveInfant(entries: KeptInfants) {
  const { booking, addressOf } = useOpenBooking();
  // Called once here and handed down, so that rows and buttons work on the same lists.
  const infants = useInfants(entries);
  const isBusy = useLasting(useSelector(selectTrips).loading.infants);
  // When this is false, the rows and the Add button disappear and Continue is disabled, but the
  // note on the time limits and the way back remain. The rule gets told whether the booking is
  // international, as the limits differ.
  const isOpen = isValidForAddRemoveInfant(booking, isBookingInternational(booking));

  return (
    <Page title="Add/Remove Infant" goBack={() => navigation.backTo(addressOf())} style={styles.page}>
      <PageContent contentContainerStyle={styles.content}>
        <Text style={styles.note}>
          It can be purchased till 1 hour prior to domestic flight departure and 3 hours prior to international flight
          departure
        </Text>
        {isOpen && <InfantRows infants={infants} />}
        {infants.count === 0 && infants.isAnyRemoved && (
          <Text style={styles.note}>Click Continue to proceed with cancellation of infant(s) in this booking</Text>
        )}
        <View style={styles.buttons}>
          {isOpen && infants.hasFreeAdult && (
            <CButton buttonType="outline" actionText="Add Infants" onPress={infants.add} />
          )}
          <CButton
            buttonType={isOpen && infants.canContinue ? 'default' : 'disabled'}
            actionText="Continue"
            onPress={infants.proceed}
            testID="infants-continue"
          />
        </View>
      </PageContent>
      <Loader visible={isBusy} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  content: { gap: 8, paddingBottom: 24 },
  note: { padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white, lineHeight: 20 },
  booked: { gap: 6 },
  remove: { marginTop: 24 },
  buttons: { gap: 12, padding: baseStyleGuide.defaultPadding },
});
