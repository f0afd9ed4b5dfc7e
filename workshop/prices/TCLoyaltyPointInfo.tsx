/*
 * Shows a card that advertises the club, with an estimate of the points that the current booking
 * would earn. The total and currency of the booking go to `estimateClubPoints`, together with an
 * exchange rate if there is one. The result decides whether the card appears at all and is
 * repeated on the sign-up button.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { TarlaClubIconChevron } from '#/icons';
import type { Booking } from '#/types/booking';
import type { ExchangeRate } from '#/types/exchangeRate';
import type { Maybe } from '#/types/maybe';
import { MetaInfoContext } from '#/utils/appContexts';
import { EMPTY } from '#/utils/empty';
import { estimateClubPoints } from '#/utils/pointsToEarn';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * The rate is optional and is handed on as it comes, even when undefined.
 */
type Props = { currentBooking: Maybe<Booking>; currencyConversionDataToINR?: ExchangeRate };

/** Invites to join the club, with the points that this trip would earn. */
export function TCLoyaltyPointInfo({ currentBooking, currencyConversionDataToINR }: Props) {
  // Without this address the card keeps its texts and loses only the button.
  const { tarlaClubUrl } = useContext(MetaInfoContext);
  // Either field may be absent: a missing breakdown counts as a total of 0, a missing currency as
  // an empty code.
  const { breakdown, currencyCode = '' } = currentBooking;
  const total = breakdown?.journeyTotals.totalAmount ?? 0;
  const points = estimateClubPoints(total, currencyCode, currencyConversionDataToINR, EMPTY);
  // With no points to promise, the whole card is left out rather than showing a 0.
  if (points === 0) return null;
  return (
    <View style={styles.card}>
      <View style={styles.band}>
        <TarlaClubIconChevron width={30} height={27} viewBox="0 0 20 18" />
        <Text style={styles.club}>TarlaClub</Text>
      </View>
      <Text style={styles.heading}>Earn Up to 10 Loyalty Points per 100 INR Spent on flight Booking and Add-ons</Text>
      <Text style={styles.text}>
        Members earn points on every flight and spend them on flights and extras. Join free of charge and start with
        your next booking.
      </Text>
      {tarlaClubUrl && (
        <Link to={`${tarlaClubUrl}/signup`} external style={styles.button}>
          <Text style={styles.buttonText}>{`Sign Up to Earn \n${points} Tarla Club Points`}</Text>
        </Link>
      )}
    </View>
  );
}

const { boldFontWeight, primaryColor, white } = baseStyleGuide;

/**
 * The card has padding only at the bottom, so the band touches its top edge, and `overflow` clips
 * the band to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    paddingBottom: 16,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: white,
    boxShadow: `0 1px 6px ${baseStyleGuide.baseDarkTextColorWithOpacity(0.2)}`,
    overflow: 'hidden',
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 12,
    backgroundColor: baseStyleGuide.bridalHeathApproxColor,
  },
  club: { color: primaryColor, fontSize: baseStyleGuide.mediumFontSize, fontWeight: boldFontWeight },
  heading: { paddingHorizontal: 16, fontWeight: boldFontWeight, textAlign: 'center' },
  text: { paddingHorizontal: 16, lineHeight: 20, textAlign: 'center' },
  button: {
    alignSelf: 'center',
    paddingVertical: 10,
    paddingHorizontal: 24,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: primaryColor,
  },
  buttonText: { color: white, fontWeight: boldFontWeight, textAlign: 'center' },
});
