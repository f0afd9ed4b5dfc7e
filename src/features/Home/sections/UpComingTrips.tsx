import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Strip } from '#/components/Strip';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { VeloraLogo } from '#/icons';
import { navigation } from '#/platform/navigation';
import type { ListedBooking, UserBookingSummary } from '#/types/userBooking';
import { expectedEnds } from '#/utils/booking/estimatedTimes';
import { getFlightDuration } from '#/utils/booking/flight';
import { journeysLeft } from '#/utils/booking/flightsLeft';
import { bookingPageQuery, lookupOfListed } from '#/utils/bookingPageQuery';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { fetchUserBookings } from '../model/actions';
import { compareDepartures, expectedDeparture, hasTripsAhead } from '../model/rules/upcomingUserBookings';
import { selectAreUserBookingsLoading, selectUserBookings } from '../model/selectors';
import { homeMessages } from '../model/texts';
import { PlainTitle, Section, useCardWidth } from './Section';

const clock = (time: string) => dateUtils.format(time, 'HH:mm');

/** Holes at both ends, as on a ticket that can be torn. */
const Perforation = () => (
  <View style={styles.perforation}>
    <View style={[styles.hole, styles.firstHole]} />
    <View style={styles.dashes} />
    <View style={[styles.hole, styles.lastHole]} />
  </View>
);

function FirstJourney({ booking }: { booking: ListedBooking }) {
  const { stationCodeTimeZoneOffsets: offsets, stationsFullName } = booking;
  const [journey] = journeysLeft(booking);
  if (!journey) return null;
  const { origin, destination } = journey.designator;
  const { departure, arrival } = expectedEnds(journey);
  const stops = journey.segments.length - 1;
  return (
    <>
      <Perforation />
      <View style={[styles.flight, styles.half]}>
        <VeloraLogo width={26} height={30} />
        <View style={[styles.texts, styles.times]}>
          <Text style={styles.locator}>{`${clock(departure)} — ${clock(arrival)}`}</Text>
          <Text style={styles.text} numberOfLines={1}>
            {`${stationsFullName[origin]} - ${stationsFullName[destination]}`}
          </Text>
        </View>
        <View style={[styles.texts, styles.atRight]}>
          <Text style={styles.text}>{stops ? `${stops} Stops` : 'Direct'}</Text>
          <Text style={styles.text}>
            {getFlightDuration(arrival, departure, offsets[destination] ?? 0, offsets[origin] ?? 0)}
          </Text>
        </View>
      </View>
    </>
  );
}

/** The airline has cancelled all its flights. A list may also name none. */
const isCancelled = ({ bookingObj }: UserBookingSummary) =>
  bookingObj !== undefined && bookingObj.journeys.length > 0 && journeysLeft(bookingObj).length === 0;

function TripTicket({ booking, width }: { booking: UserBookingSummary; width: number }) {
  const { recordLocator, bookingObj } = booking;
  const journeys = bookingObj ? journeysLeft(bookingObj) : [];
  const [first] = journeys;
  const { origin, destination } = first?.designator ?? booking;
  const departure = first ? expectedEnds(first).departure : expectedDeparture(booking);
  const query = bookingPageQuery(lookupOfListed(booking));

  return (
    <Touchable
      role="link"
      onPress={() => navigation.push(`/trips/details?${query}`, { backLink: '/' })}
      testID={`upcoming-trip-${recordLocator}`}
      style={[styles.ticket, { width }]}
    >
      <View style={[styles.booking, styles.half]}>
        <View style={styles.texts}>
          <Text style={styles.route}>{`${origin} - ${destination}`}</Text>
          <Text style={styles.text}>{dateUtils.format(departure, 'ddd, D MMM YYYY')}</Text>
        </View>
        <View style={[styles.texts, styles.atRight]}>
          <Text style={styles.locator}>{recordLocator}</Text>
          {journeys.length > 1 && <Text style={styles.badge}>ROUND TRIP</Text>}
        </View>
      </View>
      {bookingObj && <FirstJourney booking={bookingObj} />}
    </Touchable>
  );
}

/** A member's trips that are still ahead; each opens its page. */
export default function UpComingTrips() {
  const dispatch = useDispatch();
  const trips = useSelector(selectUserBookings)
    .filter((booking) => hasTripsAhead(booking) && !isCancelled(booking))
    .sort(compareDepartures);
  const isLoading = useSelector(selectAreUserBookingsLoading);
  const width = useCardWidth(100);
  const { title, label } = homeMessages.upcomingTrips;

  useEffect(() => {
    dispatch(fetchUserBookings());
  }, []);

  if (!trips.length && !isLoading) return null;
  return (
    <Section>
      <View>
        <PlainTitle title={title} />
        <Text style={styles.label}>{label}</Text>
      </View>
      <Strip>
        {isLoading ? (
          <View role="status" aria-label="Loading" style={[styles.ticket, styles.waiting, { width }]} />
        ) : (
          trips.map((booking) => <TripTicket key={booking.bookingKey} booking={booking} width={width} />)
        )}
      </Strip>
    </Section>
  );
}

const { doveGrayApproxColor, pseudoMediumFontSize, smallFontSize, white } = baseStyleGuide;

const HOLE = 14;

const styles = StyleSheet.create({
  label: { marginTop: 2, opacity: 0.5, fontSize: baseStyleGuide.primaryBtnFontSize },
  ticket: {
    ...baseStyleSheet.fullBorder,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: white,
    boxShadow: `0 1px 4px ${baseStyleGuide.baseDarkTextColorWithOpacity(0.1)}`,
    overflow: 'hidden',
  },
  waiting: { height: 148, backgroundColor: baseStyleGuide.wildSandApproxColor },
  /** As high without the badge as with it, so that the tickets of a strip tear at one height. */
  booking: { flexDirection: 'row', justifyContent: 'space-between', minHeight: 64 },
  half: { paddingHorizontal: 18, paddingVertical: 12 },
  texts: { gap: 3 },
  atRight: { alignItems: 'flex-end' },
  route: { fontSize: 14, fontWeight: baseStyleGuide.semiBoldFontWeight },
  locator: { fontSize: pseudoMediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  text: { color: doveGrayApproxColor, fontSize: smallFontSize },
  badge: {
    paddingHorizontal: 6,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.primaryGreen,
    color: white,
    fontSize: 10,
    lineHeight: 16,
  },
  perforation: { flexDirection: 'row', alignItems: 'center', height: HOLE },
  hole: {
    ...baseStyleSheet.fullBorder,
    width: HOLE,
    height: HOLE,
    borderRadius: HOLE / 2,
    backgroundColor: baseStyleGuide.white,
  },
  firstHole: { marginLeft: -HOLE / 2 - 1 },
  lastHole: { marginRight: -HOLE / 2 - 1 },
  dashes: { flex: 1, marginHorizontal: 8, borderTopWidth: 1, borderStyle: 'dashed', borderColor: '#ddd' },
  flight: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  times: { flex: 1 },
});
