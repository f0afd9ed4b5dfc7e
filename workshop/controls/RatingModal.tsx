/*
 * Shows a dialog that invites the traveller to rate the app, with one button to put it off and one
 * that opens the store page from the settings. Its visibility is local state, and each way out of
 * the dialog sets it to false.
 */
import { useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { settings } from '#/utils/settings';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { AppRatingIcon } from '../icons';

/** Invites to rate the app. The screen that places it decides when. */
export function RatingModal() {
  // Open from the first render. Nothing sets it back to true, so the dialog returns only when the
  // component is mounted anew.
  const [visible, setVisible] = useState(true);
  const hideModal = () => setVisible(false);
  // Hides the dialog before the store opens, so it is not still waiting when the traveller comes
  // back. The promise of openURL is not awaited.
  const gotoAppRating = () => {
    hideModal();
    void Linking.openURL(settings.playStoreUrl);
  };

  // LATER and the modal's own onClose share hideModal, so both merely close it.
  return (
    <CustomModal visible={visible} title="Enjoying the experience?" onClose={hideModal}>
      <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
        <View style={styles.card}>
          <View style={styles.invitation}>
            <AppRatingIcon width={60} height={60} />
            <View style={styles.texts}>
              <Text style={styles.heading}>Enjoying the experience?</Text>
              <Text>Please take a moment to let us know what you think!</Text>
            </View>
          </View>
          <View style={styles.buttons}>
            <CButton
              actionText="LATER"
              onPress={hideModal}
              customStyles={styles.button}
              customTextStyles={styles.later}
              testID="cancel-app-rating"
            />
            <CButton
              actionText="RATE NOW"
              onPress={gotoAppRating}
              customStyles={styles.button}
              customTextStyles={styles.rateNow}
              testID="app-rating"
            />
          </View>
        </View>
      </View>
    </CustomModal>
  );
}

/**
 * The maximum width takes effect in narrow windows: in a parent 320 wide, 92% gives about 294 in
 * place of 340. With space-between, any spare height goes between the invitation and the buttons.
 */
const styles = StyleSheet.create({
  card: {
    width: 340,
    maxWidth: '92%',
    minHeight: 140,
    padding: 16,
    borderRadius: 4,
    justifyContent: 'space-between',
    backgroundColor: baseStyleGuide.white,
  },
  invitation: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1 },
  heading: { fontSize: 18, fontWeight: '500' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end' },
  button: { paddingVertical: 4, backgroundColor: baseStyleGuide.white },
  later: { color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5) },
  rateNow: { color: baseStyleGuide.orangeTextColor },
});
