/*
 * Lists the results of a claim in a dialog, with the wording, colour, success icon and edit button
 * all decided by the helpers of claim.ts. Done and closing the dialog only reset the status,
 * whereas editing first hands the results back as the passengers of the list.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { ClaimPnrSuccess, MaleIcon } from '#/icons';
import type { ClaimResult } from '#/types/club';
import { baseStyleGuide } from '#/utils/styleGuide';
import { canBeCorrected, isAccepted, resultText } from './claim';

type Props = {
  claimPnrStatus: { readonly codeArr?: readonly ClaimResult[] };
  resetClaimPnrStatus: () => void;
  /**
   * Results can serve as claimants again: they carry code and emptyFFId along, from which the list
   * tells whether a number may be edited.
   */
  setClaimPnrPassengerList: (passengers: readonly ClaimResult[]) => void;
};

/** Says what became of a claim for each passenger. */
export function ClaimPnrModal({ claimPnrStatus, resetClaimPnrStatus, setClaimPnrPassengerList }: Props) {
  // Without results the card still renders, with no rows, no icon and only the Done button.
  const { codeArr = [] } = claimPnrStatus;
  const edit = () => {
    // Hands over each result, including those of journey '2' that the rows below leave out; the
    // list drops repeated names itself.
    setClaimPnrPassengerList(codeArr);
    resetClaimPnrStatus();
  };
  // A passenger with results for journeys '1' and '2' gets one row, that of '1', which also keeps
  // the PassengerID keys from repeating.
  const card = (
    <View style={styles.card}>
      {codeArr.some(isAccepted) && <ClaimPnrSuccess width={52} height={50} />}
      <ScrollView style={styles.list}>
        {codeArr
          .filter(({ JourneyNumber }) => JourneyNumber !== '2')
          .map((result) => (
            <View key={result.PassengerID} style={styles.row}>
              <MaleIcon width={25} height={25} />
              <View style={styles.words}>
                <Text style={styles.name}>{`${result.FirstName} ${result.LastName}`}</Text>
                <Text style={[styles.result, !isAccepted(result) && styles.bad]}>{resultText(result)}</Text>
              </View>
            </View>
          ))}
      </ScrollView>
      <View style={styles.buttons}>
        {canBeCorrected(codeArr) && (
          <CButton buttonType="outline" actionText="Edit Details" onPress={edit} customStyles={styles.button} />
        )}
        <CButton
          actionText="Done"
          onPress={resetClaimPnrStatus}
          customStyles={styles.button}
          testID="claim-result-done"
        />
      </View>
    </View>
  );
  // Visible for as long as it is mounted; the parent closes it by no longer rendering it once the
  // status is reset.
  return <CustomModal visible title="Claim PNR" onClose={resetClaimPnrStatus} content={card} />;
}

const styles = StyleSheet.create({
  card: {
    width: 330,
    maxHeight: '80%',
    alignItems: 'center',
    gap: 16,
    padding: 20,
    borderRadius: 8,
    backgroundColor: baseStyleGuide.white,
  },
  list: { alignSelf: 'stretch', flexGrow: 0 },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 8 },
  words: { flex: 1, gap: 4 },
  name: { fontSize: 14, fontWeight: baseStyleGuide.semiBoldFontWeight },
  result: { fontSize: 12, lineHeight: 17, color: baseStyleGuide.primaryGreen },
  bad: { color: baseStyleGuide.redBackground },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 12 },
  button: { flex: 1 },
});
