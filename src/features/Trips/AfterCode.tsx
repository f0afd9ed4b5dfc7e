import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { Navigate } from 'react-router';
import type { BookingChange } from '#/types/club';
import { changeScreens, needsCode } from './model/rules/changeGate';
import { selectTrips } from './model/selectors';
import { useOpenBooking } from './useOpenBooking';

/** Draws a change of the trip, or leads to the code that it needs first: also whoever has typed its address. */
export function AfterCode({ purpose, children }: { purpose: BookingChange; children: ReactNode }) {
  const { booking, addressOf } = useOpenBooking();
  const { acceptedCodes } = useSelector(selectTrips);
  if (!needsCode(booking, purpose, acceptedCodes)) return children;
  return <Navigate replace to={addressOf(`otp-modal-${changeScreens[purpose]}`)} />;
}
