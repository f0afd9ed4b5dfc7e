/*
 * Sums up the travellers: how many are filled in, a row for each of those, and links to what is
 * left to do. The bookings rules decide whether rows lead to a form. Adding a traveller is offered
 * while some are still missing, and the infants only once all travellers are filled in, so the two
 * links never show together.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Link } from '#/components/Link';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { RightChevron } from '#/icons';
import type { Booking, Passenger } from '#/types/booking';
import { isHeldWithoutNames } from '#/utils/booking/fareHold';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { areNamesFinal } from '../model/rules/bookingStage';
import { selectHasUnsavedInfants, selectInfantForms } from '../model/rules/infantForms';
import { computeFilledPassengerDetailsCount, isPassengerFilled } from '../model/rules/travellers';
import { travellerPage } from '../model/steps';
import { bookingPageTexts } from '../model/texts';
import { PassengerSection } from '../PassengerSection';
import { UnsavedNote } from '../UnsavedNote';
import { useCurrentBooking } from '../useCurrentBooking';

/**
 * Reads for example "1/3 Travellers", or "0/1 Traveller" when there is just one.
 */
function HighLightedCount({ passengers }: Pick<Booking, 'passengers'>) {
  const { filledCount, totalCount } = computeFilledPassengerDetailsCount(passengers);
  return <Text style={styles.count}>{`${filledCount}/${totalCount} Traveller${totalCount > 1 ? 's' : ''}`}</Text>;
}

/**
 * The link of the section's next step, with a line above it to set it apart from the rows.
 */
const MoreLink = ({ to, text }: { to: string; text: string }) => (
  <Link to={to} style={styles.more}>
    <Text style={styles.moreText}>{text}</Text>
    <RightChevron width={7} height={12} fill={baseStyleGuide.secondaryColor} />
  </Link>
);

/** Leads to the traveller's form, unless the names are final. */
function TravellerRow({ passenger, isFinal }: { passenger: Passenger; isFinal: boolean }) {
  // The same row is drawn either way; when final it merely has no link around it and isn't marked
  // for editing.
  const row = <PassengerSection passenger={passenger} placeholderText="Add Traveller" isEdit={!isFinal} />;
  return isFinal ? row : <Link to={travellerPage(passenger.passengerKey)}>{row}</Link>;
}

/** The travellers who have a name, or the first one to enter. */
function TravellerRows() {
  const booking = useCurrentBooking();
  const all = Object.values(booking.passengers);
  const filled = all.filter(isPassengerFilled);
  // Either reason is enough: a fare held without names takes none for now, and final names can't
  // change any more.
  const isFinal = isHeldWithoutNames(booking) || areNamesFinal(booking);
  // With nobody filled in, the first passenger stands as a placeholder row that leads to the form.
  // With 2 of 3 filled in, those two are shown and the third is reached by the link below. A
  // booking without passengers gives no rows.
  const shown = filled.length > 0 ? filled : all.slice(0, 1);
  return shown.map((passenger) => (
    <TravellerRow key={passenger.passengerKey} passenger={passenger} isFinal={isFinal} />
  ));
}

export function TravellerSection() {
  const booking = useCurrentBooking();
  const { passengers } = booking;
  // Counted from the infant forms and not from the passengers, whose count covers the travellers
  // alone.
  const hasInfants = useSelector(selectInfantForms).length > 0;
  const areInfantsUnsaved = useSelector(selectHasUnsavedInfants);
  // With 0 of 3 filled in neither link shows, as the placeholder row already leads on. From 1 of 3
  // the link to add a traveller appears, and at 3 of 3 the one to the infants, if there are any.
  const { filledCount, totalCount } = computeFilledPassengerDetailsCount(passengers);
  // Adds the note on held fares under the rows, which are without links in the same case.
  const isHeld = isHeldWithoutNames(booking);
  return (
    <Section
      title={bookingPageTexts.passengerInfoScreen.selectTravellersTitle}
      side={<HighLightedCount passengers={passengers} />}
    >
      <View style={styles.rows}>
        <TravellerRows />
        {isHeld && <Text style={styles.note}>{bookingPageTexts.addPassenger.farelockHWSFMsg}</Text>}
        {filledCount > 0 && filledCount < totalCount && <MoreLink to="/booking/addTraveller" text="Add Traveller" />}
        {hasInfants && filledCount === totalCount && <MoreLink to="/booking/infants" text="View Infants" />}
        {areInfantsUnsaved && <UnsavedNote />}
      </View>
    </Section>
  );
}

/**
 * The count and the note are set small beside the rows.
 */
const styles = StyleSheet.create({
  count: {
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 4,
    fontSize: baseStyleGuide.smallFontSize,
    backgroundColor: baseStyleGuide.galleryApproxColor,
  },
  rows: { gap: 4 },
  note: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.guardsmanRedApproxColor },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 14,
    paddingBottom: 6,
    ...baseStyleSheet.topBorder,
  },
  moreText: { fontSize: 14, color: baseStyleGuide.sharonRoseApproxColor },
});
