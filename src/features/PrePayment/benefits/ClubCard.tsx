import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { selectCurrentUserInfo, selectIsLoggedIn } from '#/features/App/model/selectors';
import { TarlaClubIconChevron } from '#/icons';
import { FeatureConfigContext } from '#/utils/appContexts';
import { isFareLockBooking } from '#/utils/booking/fareHold';
import { isGovtBooking, isLTCBooking } from '#/utils/booking/productClasses';
import { isClubMember } from '#/utils/clubMember';
import { baseStyleGuide } from '#/utils/styleGuide';
import { walletOf } from '../model/benefits/rules/loyaltyPoints';
import type { Sale } from '../model/types';
import { LoyaltyPoints } from './LoyaltyPoints';
import { VoucherRow } from './VoucherRow';

const ServiceDown = () => (
  <>
    <Text style={styles.title}>Tarla Loyalty</Text>
    <Text style={styles.outage}>Sorry! Tarla Club service is down at the moment.</Text>
  </>
);

/** What members of the club can pay with: vouchers and points. */
export function ClubCard({ sale: { booking }, onOpenVouchers }: { sale: Sale; onOpenVouchers: () => void }) {
  const { disablePrepaymentLoyalty, disablePrepaymentVouchers } = useContext(FeatureConfigContext);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const member = useSelector(selectCurrentUserInfo);
  const wallet = walletOf(member);
  const isOutsideClub = isLoggedIn && !isClubMember(member);
  if (disablePrepaymentLoyalty || [isLTCBooking, isGovtBooking, isFareLockBooking].some((is) => is(booking)))
    return null;
  if (isOutsideClub && disablePrepaymentVouchers) return null;
  return (
    <Section title="My TarlaClub" side={<TarlaClubIconChevron width={20} height={18} viewBox="0 0 20 18" />}>
      {!disablePrepaymentVouchers && <VoucherRow booking={booking} onOpen={onOpenVouchers} />}
      {!isOutsideClub &&
        (isLoggedIn && !wallet?.Current_Tier ? <ServiceDown /> : <LoyaltyPoints booking={booking} wallet={wallet} />)}
    </Section>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 16, fontWeight: baseStyleGuide.semiBoldFontWeight },
  outage: { marginTop: 4, fontWeight: baseStyleGuide.boldFontWeight, color: baseStyleGuide.error },
});
