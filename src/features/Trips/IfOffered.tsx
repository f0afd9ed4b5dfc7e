import { type ReactNode, useContext, useState } from 'react';
import { Navigate } from 'react-router';
import type { Booking } from '#/types/booking';
import type { FeatureConfig } from '#/types/config';
import { FeatureConfigContext } from '#/utils/appContexts';
import { useOpenBooking } from './useOpenBooking';

type Props = {
  /** Whether the trip's page leads here. */
  when: (booking: Booking, config: FeatureConfig) => boolean;
  children: ReactNode;
};

/** Draws a change of the trip, or leads whoever has typed or kept its address to the trip's page. */
export function IfOffered({ when, children }: Props) {
  const { booking, addressOf } = useOpenBooking();
  const config = useContext(FeatureConfigContext);
  // Decided once: a change that was made is often offered no more.
  const [isOffered] = useState(() => when(booking, config));
  return isOffered ? children : <Navigate replace to={addressOf()} />;
}
