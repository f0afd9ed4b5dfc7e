/*
 * Turns a booking's amount into an estimate of club points and shows it as a small badge for the
 * price bar. The amount, its currency, the rate and the user go into estimateClubPoints, and a
 * result of zero renders nothing. Otherwise one and the same content is put into a sign-up link
 * or, without a club address, into a plain view.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { TarlaClubIconChevron } from '#/icons';
import type { Booking } from '#/types/booking';
import type { ExchangeRate } from '#/types/exchangeRate';
import type { UserInfo } from '#/types/user';
import { MetaInfoContext } from '#/utils/appContexts';
import { estimateClubPoints } from '#/utils/pointsToEarn';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  booking: Booking;
  addonsTotal: number;
  currentUserInfo: UserInfo;
  currencyConversionDataToINR?: ExchangeRate;
};

/** How many club points a booking would earn, with the way to the club. */
export function EarnBadge({ booking, addonsTotal, currentUserInfo, currencyConversionDataToINR }: Props) {
  const { tarlaClubUrl } = useContext(MetaInfoContext);
  // Add-ons come in as a separate sum: journeys of 5000 and add-ons of 500 give the points for
  // 5500.
  const amount = booking.breakdown.journeyTotals.totalAmount + addonsTotal;
  const points = estimateClubPoints(amount, booking.currencyCode, currencyConversionDataToINR, currentUserInfo);
  if (points === 0) return null;

  // An object without keys counts as a visitor who isn't signed in, who also gets the "SignUp &"
  // line.
  const isSignedIn = Object.keys(currentUserInfo).length > 0;
  const content = (
    <>
      {!isSignedIn && <Text style={styles.text}>SignUp &</Text>}
      <Text style={[styles.text, styles.points]}>Earn {points}</Text>
      <View style={styles.unit}>
        <TarlaClubIconChevron width={14} height={13} viewBox="0 0 20 18" />
        <Text style={styles.text}> Points </Text>
      </View>
    </>
  );
  // Without this case the link would lead to "undefined/signup".
  if (!tarlaClubUrl) return <View style={styles.badge}>{content}</View>;
  return (
    <Link external to={`${tarlaClubUrl}/signup`} style={styles.badge}>
      {content}
    </Link>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center' },
  unit: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: baseStyleGuide.extraSmallFontSize, color: baseStyleGuide.white },
  points: { fontWeight: baseStyleGuide.boldFontWeight, color: baseStyleGuide.loyaltyColor2 },
});
