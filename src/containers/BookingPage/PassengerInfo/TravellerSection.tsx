import { StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import type { Booking } from '#/types/booking';
import { baseStyleGuide } from '#/utils/styleGuide';
import { computeFilledPassengerDetailsCount, isPassengerFilled } from '../model/rules/travellers';
import { bookingPageTexts } from '../model/texts';
import { PassengerSection } from '../PassengerSection';
import { Section } from '../Section';
import { useCurrentBooking } from '../useCurrentBooking';

function HighLightedCount({ passengers }: Pick<Booking, 'passengers'>) {
  const { filledCount, totalCount } = computeFilledPassengerDetailsCount(passengers);
  return <Text style={styles.count}>{`${filledCount}/${totalCount} Traveller${totalCount > 1 ? 's' : ''}`}</Text>;
}

/** The travellers who have a name, or the first one to enter. */
export function TravellerSection() {
  const { passengers } = useCurrentBooking();
  const all = Object.values(passengers);
  const filled = all.filter(isPassengerFilled);
  const shown = filled.length > 0 ? filled : all.slice(0, 1);
  return (
    <Section
      title={bookingPageTexts.passengerInfoScreen.selectTravellersTitle}
      side={<HighLightedCount passengers={passengers} />}
    >
      <View style={styles.rows}>
        {shown.map((passenger) => (
          <Link key={passenger.passengerKey} to={`/booking/editTraveller?passengerKey=${passenger.passengerKey}`}>
            <PassengerSection passenger={passenger} placeholderText="Add Traveller" isEdit />
          </Link>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  count: {
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 4,
    fontSize: baseStyleGuide.smallFontSize,
    backgroundColor: baseStyleGuide.galleryApproxColor,
  },
  rows: { gap: 4 },
});
