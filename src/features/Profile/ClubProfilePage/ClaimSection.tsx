/*
 * Lets the member enter a PNR, look up its passengers and claim points for them. Only the typed
 * PNR is local state; the passengers, the status and the loading flag come from the store, and
 * `ClaimDialogs` works from those. The lookup is dispatched first, its passengers reach the
 * dialogs through the store, the claim is sent from there, and `finish` ends the round.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { ClaimDialogs, PnrEntry } from '#/shared/ClaimPnr';
import { baseStyleGuide } from '#/utils/styleGuide';
import * as actions from '../model/actions';
import { fromClub } from '../model/memberPages';
import { selectProfile } from '../model/selectors';
import { Card, CardTitle } from './Card';

/** Points for flights that were booked without the club: for whom, and what became of it. */
export function ClaimSection() {
  const dispatch = useDispatch();
  const { loading, claimPnrPassengerList, claimPnrStatus } = useSelector(selectProfile);
  const [pnr, setPnr] = useState('');

  // Clears the local entry and the stored status together; with only one of them reset, the old
  // PNR or the old outcome would remain for the next claim.
  const finish = () => {
    setPnr('');
    dispatch(actions.resetClaimPnrStatus());
  };

  return (
    <Card>
      <CardTitle title="Claim PNR">
        <Link to="/profile/claimed-pnr-status" state={fromClub}>
          <Text style={styles.link}>Claim PNR Status</Text>
        </Link>
      </CardTitle>
      <PnrEntry
        takesTickets
        pnr={pnr}
        enter={setPnr}
        lookUp={() => dispatch(actions.getPassengerListByPnrRequest({ pnr }))}
      />
      <ClaimDialogs
        passengers={claimPnrPassengerList}
        status={claimPnrStatus}
        isClaiming={loading.claimPnr}
        claim={(passengerList) => dispatch(actions.postClaimPnrRequest({ passengerList }))}
        setPassengers={(passengers) => dispatch(actions.setClaimPnrPassengerList(passengers))}
        finish={finish}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  link: { fontSize: 13, fontWeight: baseStyleGuide.semiBoldFontWeight, color: baseStyleGuide.sharonRoseApproxColor },
});
