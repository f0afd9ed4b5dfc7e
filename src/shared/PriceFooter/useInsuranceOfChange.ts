import { useEffect, useState } from 'react';
import type { Booking } from '#/types/booking';
import type { SplitChoices } from '#/utils/booking/splitData';
import { storageUtils } from '#/utils/storageUtils';

const NO_INSURANCE: SplitChoices = { selectedInsurance: { opt: false } };

/** A booking keeps its insurance for new flights only where that was chosen again with the add-ons. */
export function useInsuranceOfChange(booking: Booking, isChange = false) {
  const [isChosenAgain, setChosenAgain] = useState(false);
  useEffect(() => {
    void storageUtils.retrieveInsuranceOptedFlag().then((isOpted) => setChosenAgain(isOpted === true));
  }, [booking]);
  return isChange && !isChosenAgain ? NO_INSURANCE : undefined;
}
