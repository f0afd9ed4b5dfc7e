import { CButton } from '#/components/CButton';
import { estimateClubPoints } from '#/containers/App/model/rules/clubPoints';
import type { ExchangeRate } from '#/containers/SearchPage/model/types';
import type { Booking } from '#/types/booking';
import type { UserInfo } from '#/types/user';
import { sum } from '#/utils/booking/charges';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { BottomSheet } from './BottomSheet';
import { EarnBadge } from './EarnBadge';
import { Price, PriceBar } from './PriceBar';
import { fareFooterTexts } from './texts';
import { useFareBreakUpSheet } from './useFareBreakUpSheet';

type Props = {
  /** What the backend holds for the chosen fares; its journeys are what the sheet shows. */
  currentBooking: Booking;
  currentUserInfo: UserInfo;
  currencyConversionDataToINR: ExchangeRate;
  /** Goes on to the travellers. */
  navigateTo: () => void;
};

/** The results' price bar. Its page places it below the list once every trip has a fare. */
export function SearchPriceFooter({ currentBooking, currentUserInfo, currencyConversionDataToINR, navigateTo }: Props) {
  const sheet = useFareBreakUpSheet();
  const { currencyCode, breakdown } = currentBooking;
  const total = sum(getFareBreakUp(currentBooking).journeyTotalAmount.map(({ value }) => value));
  const points = estimateClubPoints(
    breakdown.journeyTotals.totalAmount,
    currencyCode,
    currencyConversionDataToINR,
    currentUserInfo,
  );
  const { defaultLabel } = fareFooterTexts.paymentFooter;

  return (
    <>
      <PriceBar
        price={<Price title={defaultLabel} amount={total} currencyCode={currencyCode} onPress={sheet.open} />}
        badge={points > 0 && <EarnBadge points={points} currentUserInfo={currentUserInfo} />}
        button={<CButton actionText="Add Travellers" actionSubText="Next:" onPress={navigateTo} />}
      />
      <BottomSheet title={fareFooterTexts.fareBreakup.defaultLabel} isOpen={sheet.isOpen} onClose={sheet.close}>
        {null}
      </BottomSheet>
    </>
  );
}
