import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { showExactly } from '#/shared/FareBreakUp/amounts';
import type { Booking } from '#/types/booking';
import type { ClubWalletInfo } from '#/types/user';
import { gradient } from '#/utils/gradient';
import { baseStyleGuide } from '#/utils/styleGuide';
import { birthDateNeeded, clubAddress, suspended } from '../model/benefits/rules/benefitMessages';
import { isSuspended, needsBirthDate, pointsOn } from '../model/benefits/rules/loyaltyPoints';
import { selectPrePayment } from '../model/selectors';
import { NoRate } from './NoRate';
import { PointsForm } from './PointsForm';
import { SignInLink } from './SignInLink';

const { altoApproxColor, loyaltyColor, loyaltyColor2 } = baseStyleGuide;

function Wallet({ Current_Tier, AvailableLoyaltyPoints = 0 }: ClubWalletInfo) {
  const colors =
    AvailableLoyaltyPoints > 0 ? gradient(loyaltyColor, loyaltyColor2) : { backgroundColor: altoApproxColor };
  return (
    <View style={styles.row}>
      <View style={styles.names}>
        <Text style={styles.title}>Tarla Loyalty</Text>
        <Text style={styles.tier}>{`Current Tier: ${Current_Tier}`}</Text>
      </View>
      <View style={[styles.points, colors]}>
        <Text style={styles.pointsText}>{`${AvailableLoyaltyPoints} TC Points`}</Text>
      </View>
    </View>
  );
}

const GuestRow = () => (
  <View style={styles.row}>
    <Text style={styles.title}>Tarla Loyalty</Text>
    <SignInLink />
  </View>
);

const Obstacle = ({ wallet }: { wallet: ClubWalletInfo }) => (
  <>
    {isSuspended(wallet) && (
      <Text style={styles.obstacle}>
        {suspended}
        <LinkText external to={`mailto:${clubAddress}`} style={styles.address}>
          {clubAddress}
        </LinkText>
      </Text>
    )}
    {needsBirthDate(wallet) && <Text style={styles.obstacle}>{birthDateNeeded}</Text>}
  </>
);

/** Club points towards a booking: a one-time password releases them. Guests see what they miss. */
export function LoyaltyPoints({ booking, wallet }: { booking: Booking; wallet?: ClubWalletInfo }) {
  const { loyaltyPoints } = useSelector(selectPrePayment);
  const used = pointsOn(booking, loyaltyPoints.amount);
  return (
    <View style={styles.panel}>
      {wallet ? <Wallet {...wallet} /> : <GuestRow />}
      {wallet && <NoRate booking={booking} />}
      {used ? (
        <Text style={styles.used}>
          {`${used.points} (${showExactly(booking.currencyCode, used.paid)}) points used`}
        </Text>
      ) : (
        <PointsForm booking={booking} wallet={wallet} />
      )}
      {wallet && <Obstacle wallet={wallet} />}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: 16,
    paddingTop: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: baseStyleGuide.borderGrey,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  names: { gap: 2 },
  title: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  tier: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.doveGrayApproxColor },
  points: { paddingVertical: 4, paddingHorizontal: 12, borderRadius: 12 },
  pointsText: { fontSize: baseStyleGuide.smallFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  used: { color: baseStyleGuide.success },
  obstacle: { lineHeight: 20, color: baseStyleGuide.error },
  address: { color: baseStyleGuide.error, textDecorationLine: 'underline' },
});
