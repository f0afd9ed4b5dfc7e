/*
 * Draws the dialog that follows sending boarding passes by email. While the outcome is undefined
 * the card holds the Done button alone; after that an icon and one message from the shared texts
 * join it. The component has no state of its own, so the parent supplies the outcome and takes the
 * dialog away.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { webCheckinTexts } from '#/features/WebCheckIn/model/texts';
import { AlertIcon } from '#/icons';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { SuccessGreenIcon } from '../icons';

const texts = webCheckinTexts.boardingPassMail;

type Props = {
  /** Unknown until the passes were sent. */
  outcome?: 'sent' | 'failed';
  /** Where the passes went. */
  emailAddress?: string;
  close: () => void;
};

/** Whether the passes were sent. */
export function MailOutcome({ outcome, emailAddress, close }: Props) {
  const { isDesktop } = useContext(ScreenDimsContext);
  // An empty address counts as no address here, which selects the shorter text. The value is drawn
  // only when the outcome is 'sent'.
  const success = emailAddress ? texts.sentToContacts : texts.sent;
  const card = (
    <View style={[styles.card, isDesktop && styles.wideCard]}>
      {outcome && (
        <>
          {outcome === 'sent' ? (
            <SuccessGreenIcon width={80} height={80} viewBox="0 0 35 35" />
          ) : (
            <AlertIcon width={75} height={80} viewBox="0 0 15 16" />
          )}
          <Text style={styles.text}>{outcome === 'sent' ? success : texts.failed}</Text>
        </>
      )}
      <CButton actionText="Done" onPress={close} customStyles={styles.button} />
    </View>
  );
  // visible is fixed to true, so close has to make the parent stop rendering this component.
  return <CustomModal visible title="Boarding pass by email" onClose={close} content={card} />;
}

/**
 * wideCard comes second in the style array, so on a desktop its 30% replaces the 80% of card.
 */
const styles = StyleSheet.create({
  card: {
    width: '80%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    padding: 24,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: baseStyleGuide.white,
  },
  wideCard: { width: '30%', minHeight: '30%' },
  text: { lineHeight: 20, textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
