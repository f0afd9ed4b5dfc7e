/*
 * Greets a member by first name and shows the next upcoming trips as cards, with buttons to manage
 * a trip or check in. The bookings come through props and are filtered, sorted and cut on each
 * render. A button turns its trip into a query and pushes the page with it. After a failed load, a
 * notice that is handed `fetchUserBookings` stands above the cards.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { compareDepartures, isUpcomingBooking } from '#/features/Home/model/rules/upcomingUserBookings';
import { navigation } from '#/platform/navigation';
import type { UserInfo } from '#/types/user';
import type { UserBookingSummary } from '#/types/userBooking';
import { MetaInfoContext } from '#/utils/appContexts';
import { bookingPageQuery, lookupOfListed } from '#/utils/bookingPageQuery';
import { settings } from '#/utils/settings';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';
import { TripCard, TripCardButton } from './TripCard';
import { TripsNotLoaded } from './TripsNotLoaded';
import { guestUserTexts } from './texts';

/**
 * Applied after filtering and sorting: of five bookings with three upcoming, the first two by
 * `compareDepartures` get a card.
 */
const MOST_CARDS = 2;

/**
 * `page` must be a path without a query, since the `?` is added here. What identifies the trip
 * travels in the address, not in the navigation state.
 */
const open = (page: string, trip: UserBookingSummary) =>
  navigation.push(`${page}?${bookingPageQuery(lookupOfListed(trip))}`);

type Props = {
  currentUserInfo: UserInfo;
  /**
   * `filter` makes a new array, so the `sort` after it leaves the caller's list alone; keep them
   * in that order. The arrow function around `isUpcomingBooking` hands it the booking alone,
   * without the index that `filter` passes as well.
   */
  userBookings: readonly UserBookingSummary[];
  /**
   * Doesn't rule out bookings: if some are there despite a failure, the notice and the cards are
   * both shown.
   */
  hasFailed: boolean;
  fetchUserBookings: () => void;
};

/** Greets a member with the next trips. */
export function MemberTrips({ currentUserInfo, userBookings, hasFailed, fetchUserBookings }: Props) {
  // The club address in the meta info comes first; the one from the settings steps in while that
  // is undefined.
  const { tarlaClubUrl = settings.clubUrl } = useContext(MetaInfoContext);
  // The name or its first part may be missing, so `camelize` gets an empty string in that case and
  // not undefined.
  const firstName = stringFormatting.camelize(currentUserInfo.name?.first ?? '');
  return (
    <View style={styles.block}>
      <Text style={styles.greeting}>{`${guestUserTexts.guestLogin.hi} ${firstName},`}</Text>
      <Text role="heading" aria-level={2} style={styles.title}>
        View / Manage Booking
      </Text>
      <Text style={styles.description}>
        You can change or cancel your upcoming booking, add services like TarlaCafé, baggage or seat.
      </Text>
      {hasFailed && <TripsNotLoaded load={fetchUserBookings} />}
      {userBookings
        .filter((booking) => isUpcomingBooking(booking))
        .sort(compareDepartures)
        .slice(0, MOST_CARDS)
        .map((booking) => (
          <TripCard key={booking.recordLocator} trip={booking}>
            <TripCardButton buttonType="faint" actionText="Manage" onPress={() => open('/trips/details', booking)} />
            <TripCardButton actionText="Check-in" onPress={() => open('/checkin/trip-details', booking)} />
          </TripCard>
        ))}
      <Link to={`${tarlaClubUrl}/MyTrip`} external style={styles.more}>
        <Text style={styles.moreLabel}>View More Bookings</Text>
      </Link>
    </View>
  );
}

/**
 * `baseDarkTextColorWithOpacity` is called apart from its object here, so it has to work without
 * `this`.
 */
const { baseDarkTextColorWithOpacity, secondaryColor, semiBoldFontWeight } = baseStyleGuide;

const styles = StyleSheet.create({
  block: { padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  greeting: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: semiBoldFontWeight },
  title: {
    marginTop: 10,
    color: secondaryColor,
    fontSize: baseStyleGuide.pseudoMediumFontSize,
    fontWeight: semiBoldFontWeight,
  },
  description: {
    marginTop: 4,
    fontSize: baseStyleGuide.smallFontSize,
    lineHeight: 18,
    color: baseDarkTextColorWithOpacity(0.6),
  },
  more: { alignSelf: 'flex-end', marginTop: 14 },
  moreLabel: { color: baseStyleGuide.sharonRoseApproxColor, fontSize: 14, fontWeight: baseStyleGuide.boldFontWeight },
});
