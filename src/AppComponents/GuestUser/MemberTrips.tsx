import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { DotSeparator } from '#/components/DotSeparator';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { isUpcomingBooking } from '#/containers/Home/model/rules/upcomingUserBookings';
import { CTA } from '#/core/WebComponents/CTA';
import { DoubleArrowIcon, SingleArrowIcon } from '#/icons';
import { navigation } from '#/platform/navigation';
import type { UserInfo } from '#/types/user';
import type { UserBookingSummary } from '#/types/userBooking';
import { MetaInfoContext } from '#/utils/appContexts';
import { dateUtils } from '#/utils/dateUtils';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { guestUserTexts } from './texts';

const MOST_CARDS = 2;

function TripCard({ recordLocator, origin, destination, journeyType, flightDate, name }: UserBookingSummary) {
  const query = `pnr=${recordLocator}&first=${name.first}&last=${name.last}`;
  return (
    <View style={styles.card}>
      <View style={baseStyleSheet.crsbWrapper}>
        <View style={styles.route}>
          <Text style={styles.code}>{origin}</Text>
          {journeyType === 1 ? <SingleArrowIcon width={12} height={7} /> : <DoubleArrowIcon width={12} height={12} />}
          <Text style={styles.code}>{destination}</Text>
        </View>
        <View style={styles.buttons}>
          <CTA
            quaternary
            label="Manage"
            onClickHandler={() => navigation.push(`/trips/details?${query}`, { backLink: '/trips' })}
            extStyles={buttonStyles}
          />
          <CTA
            label="Check-in"
            onClickHandler={() => navigation.push(`/checkin/trip-details?${query}`)}
            extStyles={buttonStyles}
          />
        </View>
      </View>
      <View style={baseStyleSheet.crWrapper}>
        <Text style={styles.details}>{recordLocator}</Text>
        <DotSeparator />
        <Text style={styles.details}>{dateUtils.format(flightDate, 'ddd,D MMM YY, HH:mm')}</Text>
      </View>
    </View>
  );
}

type Props = { currentUserInfo: UserInfo; userBookings: readonly UserBookingSummary[] };

/** Greets a member with the next trips. */
export function MemberTrips({ currentUserInfo, userBookings }: Props) {
  const { tarlaClubUrl = '' } = useContext(MetaInfoContext);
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
      {userBookings
        .filter((booking) => isUpcomingBooking(booking))
        .slice(0, MOST_CARDS)
        .map((booking) => (
          <TripCard key={booking.recordLocator} {...booking} />
        ))}
      <Link to={`${tarlaClubUrl}/MyTrip`} external style={styles.more}>
        <Text style={styles.moreLabel}>View More Bookings</Text>
      </Link>
    </View>
  );
}

const { baseDarkTextColorWithOpacity, secondaryColor, semiBoldFontWeight } = baseStyleGuide;

const buttonStyles = {
  container: { paddingVertical: 7, paddingHorizontal: 12 },
  labelFont: { fontSize: 14 },
};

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
  card: { gap: 6, marginTop: 10, paddingTop: 10, borderTopWidth: 1, borderTopColor: '#f4f4f4' },
  route: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  code: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  buttons: { flexDirection: 'row', gap: 8 },
  details: { fontSize: baseStyleGuide.smallFontSize, color: baseDarkTextColorWithOpacity(0.6) },
  more: { alignSelf: 'flex-end', marginTop: 14 },
  moreLabel: { color: secondaryColor, fontSize: 14, fontWeight: baseStyleGuide.boldFontWeight },
});
