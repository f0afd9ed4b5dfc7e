/*
 * Lets a member look up a flight by PNR or ticket number and claim points for its passengers. The
 * typed text is local state, while the passengers, the claim's status and its loading flag come
 * from the profile's part of the store. A look-up only dispatches a request; its result comes back
 * through the selector and is handed to ClaimDialogs. The callbacks of the dialogs dispatch the
 * claim itself, changes to the passenger list and the final reset.
 */
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ClaimDialogs } from '#/AppComponents/ClaimPnr';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { InfoLineIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { validations } from '#/utils/validations';
import * as actions from '../model/actions';
import { fromClub } from '../model/memberPages';
import { selectProfile } from '../model/selectors';
import { clubProfilePage } from '../model/texts';
import { Card, CardTitle } from './Card';

const { isPNRValid, isTicketNumberValid } = validations;

/** Points for flights that were booked without the club: for whom, and what became of it. */
export function ClaimSection() {
  const dispatch = useDispatch();
  const { loading, claimPnrPassengerList, claimPnrStatus } = useSelector(selectProfile);
  const [pnr, setPnr] = useState('');
  // Both kinds of number share one field, and the request carries either of them as pnr. The same
  // flag sets the look of the button and decides whether a look-up is sent.
  const isValid = isPNRValid(pnr) || isTicketNumberValid(pnr);

  // Submitting from the keyboard calls this too, without passing the button, so the check has to
  // be made here and not just in the button's type.
  const lookUp = () => {
    if (isValid) dispatch(actions.getPassengerListByPnrRequest({ pnr }));
  };

  // The text lives here and the status in the store, so both have to be cleared before the section
  // is ready for another claim.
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
      <View style={styles.row}>
        <CInput
          isTextInput
          title="Enter PNR / Ticket Number"
          content={pnr}
          onInputChange={setPnr}
          onSubmitEditing={lookUp}
          toUpperCase
          maxLength={8}
          autoComplete="off"
          keyboardType={Platform.OS === 'android' ? 'visible-password' : 'default'}
          customStyles={styles.input}
          testID="claim-pnr"
        />
        <CButton
          actionText={clubProfilePage.claimPointsBtn}
          buttonType={isValid ? 'default' : 'disabled'}
          onPress={lookUp}
          testID="claim-pnr-submit"
        />
      </View>
      <View style={styles.info}>
        <InfoLineIcon width={14} height={14} />
        <Text style={styles.infoText}>{clubProfilePage.claimPointsInfo}</Text>
      </View>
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
  link: { fontSize: 13, fontWeight: baseStyleGuide.semiBoldFontWeight, color: baseStyleGuide.secondaryColor },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 16 },
  input: { flex: 1, marginTop: 24 },
  info: { flexDirection: 'row', gap: 8, marginTop: 16 },
  infoText: { flex: 1, fontSize: 12, lineHeight: 18, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
});
