import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { addError } from '#/features/App/model/actions';
import type { Journey } from '#/types/booking';
import { useOnOpening } from '#/utils/useOnOpening';
import { FlightChoice, feeUnknown, trackChange } from '../FlightChoice';
import { cancelSpecificBooking, fetchChangeFees, resetCancelSpecificBooking } from '../model/actions';
import { refundOf } from '../model/rules/refund';
import { selectTrips } from '../model/selectors';
import type { CancelOrder } from '../model/types';
import { useOpenBooking } from '../useOpenBooking';
import { ApplyCancellationVoucher } from './ApplyCancellationVoucher';
import { RefundSheet } from './RefundSheet';

/** Cancels one flight of the trip, once its traveller has seen what comes back. */
export default function CancelTrip() {
  const dispatch = useDispatch();
  const { booking } = useOpenBooking();
  const { cancelFee, loading } = useSelector(selectTrips);
  const [order, setOrder] = useState<CancelOrder>();

  useOnOpening(() => {
    dispatch(fetchChangeFees(booking));
    return () => void dispatch(resetCancelSpecificBooking());
  });

  const choose = ({ journeyKey }: Journey) => {
    const refund = refundOf(booking, journeyKey, cancelFee ?? []);
    if (refund) setOrder({ booking, journeyKey, refund });
    else dispatch(addError(feeUnknown('CANCELBOOKING')));
  };
  const confirm = () => {
    if (!order) return;
    setOrder(undefined);
    trackChange('Cancel_Confirmation', booking);
    dispatch(cancelSpecificBooking(order));
  };

  return (
    <>
      <FlightChoice purpose="CANCELBOOKING" isBusy={!cancelFee || loading.cancelBooking} onChoose={choose} />
      <RefundSheet order={order} onClose={() => setOrder(undefined)} onConfirm={confirm} />
      <ApplyCancellationVoucher />
    </>
  );
}
