import { CButton } from '#/components/CButton';
import { BottomSheet } from '#/shared/BottomSheet';
import { BookingRows } from '#/shared/FareBreakUp/BookingRows';
import { PriceSheet } from '#/shared/FareBreakUp/PriceSheet';
import { JourneyDetails } from '#/shared/Trip/JourneyDetails';
import type { Booking } from '#/types/booking';
import type { ExchangeRate } from '#/types/exchangeRate';
import type { TripFlow } from '#/types/flow';
import type { UserInfo } from '#/types/user';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { EarnBadge } from './EarnBadge';
import { ModificationFigures } from './ModificationFigures';
import { Price, PriceBar } from './PriceBar';
import { fareFooterTexts } from './texts';
import { useFareBreakUpSheet } from './useFareBreakUpSheet';
import { useInsuranceOfChange } from './useInsuranceOfChange';

type Props = {
  /** What the backend holds for the chosen fares; its journeys are what the sheet shows. */
  currentBooking: Booking;
  currentUserInfo: UserInfo;
  currencyConversionDataToINR: ExchangeRate;
  /** While a booked flight is changed, what is still to pay for that counts, not the whole booking. */
  flow: TripFlow;
  /** Goes on to the travellers. */
  navigateTo: () => void;
};

/** The results' price bar. Its page places it below the list once every trip has a fare. */
export function SearchPriceFooter({ currentBooking, flow, navigateTo, ...member }: Props) {
  const sheet = useFareBreakUpSheet();
  const choices = useInsuranceOfChange(currentBooking, flow);
  const isChange = flow === 'modificationFlow';
  const breakUp = getFareBreakUp(currentBooking, choices);
  const heading = fareFooterTexts.fareBreakup.defaultLabel;

  return (
    <>
      <PriceBar
        price={
          <Price
            title={fareFooterTexts.paymentFooter[isChange ? 'prepaymentLabel' : 'defaultLabel']}
            amount={isChange ? breakUp.amountToPay : breakUp.totalAmount}
            currencyCode={currentBooking.currencyCode}
            onPress={sheet.open}
          />
        }
        badge={<EarnBadge booking={currentBooking} addonsTotal={breakUp.addonsTotal} {...member} />}
        button={<CButton actionText="Add Travellers" actionSubText="Next:" onPress={navigateTo} />}
      />
      <BottomSheet title={heading} isOpen={sheet.isOpen} onClose={sheet.close}>
        <PriceSheet heading={heading} booking={currentBooking} onClose={sheet.close}>
          <JourneyDetails booking={currentBooking} breakUp={breakUp} />
          <BookingRows booking={currentBooking} breakUp={breakUp} />
          {isChange && <ModificationFigures booking={currentBooking} choices={choices} />}
        </PriceSheet>
      </BottomSheet>
    </>
  );
}
