import { useEffect, useState } from 'react';
import { insuranceNote } from '#/features/Addons/model/notes';
import type { Booking } from '#/types/booking';
import type { TripFlow } from '#/types/flow';
import type { SplitChoices } from '#/utils/booking/splitData';

const NO_INSURANCE: SplitChoices = { selectedInsurance: { opt: false } };

/** A booking keeps its insurance for new flights only where that was chosen again with the add-ons. */
export function useInsuranceOfChange(booking: Booking, flow: TripFlow) {
  const [isChosenAgain, setChosenAgain] = useState(false);
  useEffect(() => {
    void insuranceNote.find(booking).then((isOpted) => setChosenAgain(isOpted === true));
  }, [booking]);
  return flow === 'modificationFlow' && !isChosenAgain ? NO_INSURANCE : undefined;
}
