/*
 * Puts together the price sheet of a booking: flights, charges, discount and payments, then the
 * amount to pay and an agent's code. The flights, the charges and the payable line all draw on one
 * result of `getFareBreakUp`, so they rest on the same figures. With `children` the caller
 * replaces the payments, the hold notice and the payable line by an ending of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '#/components/Text';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { JourneyDetails } from '#/shared/Trip/JourneyDetails';
import type { Booking } from '#/types/booking';
import { agentCode } from '#/utils/booking/classification';
import type { SplitChoices } from '#/utils/booking/splitData';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { getPromotionDiscount } from '#/utils/fareBreakUp/promotionDiscount';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { BookingRows } from './BookingRows';
import { HoldNotice } from './HoldNotice';
import { PayableAmount } from './PayableAmount';
import { PaymentRows } from './PaymentRows';
import { PriceRow } from './PriceRow';
import { PriceSheet } from './PriceSheet';
import { fareBreakUpTexts } from './texts';
import { useIsPriceHidden } from './useIsPriceHidden';

type Props = {
  currentBooking: Booking;
  heading: string;
  /**
   * Without it the sheet has no close button.
   */
  onCloseClick?: () => void;
  /** What the traveller has chosen but not bought yet. */
  choices?: SplitChoices;
  /**
   * Goes to the payable line alone, so it has no effect together with `children`.
   */
  convertedInrAmount?: number;
  /** Closes the sheet in place of what was paid and is still to pay. */
  children?: ReactNode;
};

/** The agent who is signed in, or who sold the booking. */
function useAgent(booking: Booking) {
  const { additionalAgentInfo } = useSelector(selectCurrentUserInfo);
  // A signed-in agent comes before the one of the booking. If that agent has no id, the result is
  // undefined and no code is shown; it doesn't fall back to the seller's.
  return additionalAgentInfo?.isAgent ? additionalAgentInfo.agentId?.toUpperCase() : agentCode(booking);
}

/** What a booking costs, what for, what was paid already and what is still to pay. */
export function FareBreakUp({ currentBooking, heading, onCloseClick, choices, convertedInrAmount, children }: Props) {
  const { currencyCode, journeys } = currentBooking;
  // For a held fare `amountToPay` is the fee for holding, which is why it is handed to
  // `HoldNotice` as `holdFee` below.
  const breakUp = getFareBreakUp(currentBooking, choices);
  const agent = useAgent(currentBooking);
  // Takes away the group of charges, discount and payments. The hold notice and the payable line
  // don't depend on it.
  const isHidden = useIsPriceHidden(currentBooking);
  // The hooks stand above this return because React needs them called in the same order on each
  // render.
  if (journeys.length === 0) return null;

  // Shown for information, as its title says "(included)": a discount of 300 gives a row of -300,
  // but nothing is subtracted from the amount to pay here.
  const discount = getPromotionDiscount(currentBooking);

  return (
    <PriceSheet heading={heading} booking={currentBooking} onClose={onCloseClick}>
      <JourneyDetails booking={currentBooking} breakUp={breakUp} />
      {!isHidden && (
        <View style={[baseStyleSheet.topBorder, styles.group]}>
          <BookingRows booking={currentBooking} breakUp={breakUp} />
          {discount > 0 && (
            <PriceRow
              title={`${fareBreakUpTexts.additionalDiscount} (included)`}
              value={-discount}
              currencyCode={currencyCode}
            />
          )}
          {!children && <PaymentRows booking={currentBooking} />}
        </View>
      )}
      {children || (
        <>
          {breakUp.isHoldFee && <HoldNotice booking={currentBooking} holdFee={breakUp.amountToPay} />}
          <PayableAmount
            booking={currentBooking}
            amountToPay={breakUp.amountToPay}
            isHoldFee={breakUp.isHoldFee}
            convertedInrAmount={convertedInrAmount}
          />
        </>
      )}
      {agent ? <Text style={styles.agent}>{agent}</Text> : null}
    </PriceSheet>
  );
}

const styles = StyleSheet.create({
  group: { paddingVertical: 8 },
  agent: { marginTop: 4, color: baseStyleGuide.grayApproxColor },
});
