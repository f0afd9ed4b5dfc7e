import { useState } from 'react';
import type { ClaimPnrPassenger, ClaimResult } from '#/types/club';
import { ClaimPnrModal } from './ClaimPnrModal';
import { ClaimPnrPassengerList } from './ClaimPnrPassengerList';
import type { Claimant, TypedNumbers } from './claim';

type Props = {
  /** Of the booking whose points are being claimed. */
  passengers: readonly Claimant[];
  status: { readonly codeArr?: readonly ClaimResult[] };
  isClaiming: boolean;
  claim: (passengerList: readonly ClaimPnrPassenger[]) => void;
  setPassengers: (passengers: readonly Claimant[]) => void;
  finish: () => void;
};

/** Asks for whom the points of a booking are claimed, then says what became of it. */
export function ClaimDialogs({ passengers, status, isClaiming, claim, setPassengers, finish }: Props) {
  // Kept here, because the list closes, and opens again when a number has to be corrected.
  const [typed, setTyped] = useState<TypedNumbers>({});
  return (
    <>
      {passengers.length > 0 && (
        <ClaimPnrPassengerList
          claimPnrPassengerList={passengers}
          typed={typed}
          setTyped={setTyped}
          onCloseClick={() => setPassengers([])}
          postClaimPnrRequest={({ passengerList }) => claim(passengerList)}
        />
      )}
      {status.codeArr && !isClaiming && (
        <ClaimPnrModal claimPnrStatus={status} resetClaimPnrStatus={finish} setClaimPnrPassengerList={setPassengers} />
      )}
    </>
  );
}
