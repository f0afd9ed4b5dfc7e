/*
 * Offers web check-in after a booking in two ways: a block within the page and a dialog that opens
 * over it after a short pause. Both take their wording from the remote page info where it is given
 * and from the built-in texts otherwise, and both lead on through goToCheckIn. The feature flags
 * and the check-in rules are read on every render, while the dialog's own state records whether it
 * has opened yet.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { AlertIcon } from '#/icons';
import { navigation } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { checksInOnWeb, journeysToCheckIn } from '#/utils/booking/checkIn';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useOnOpening } from '#/utils/useOnOpening';
import { canCheckIn, reasonForNotCheckinableBooking, webCheckInOf } from '../model/rules/webCheckIn';
import { bookingPageTexts } from '../model/texts';

/**
 * In milliseconds, counted from the run of the opening hook.
 */
const PAUSE = 200;

const texts = bookingPageTexts.bagLabelOnConfirmationModal;

type Props = { booking: Booking };

/**
 * The target path depends on the booking. The state passed along marks that the traveller came
 * from the confirmation.
 */
function goToCheckIn(booking: Booking) {
  trackAdobeEvent.trackEvent('Web_Check_In_clicks');
  navigation.push(webCheckInOf(booking), { redirectFromBookingConfirmation: true });
}

/** Urges those to check in who can. It opens once, when the page has been seen. */
export function WebCheckInDialog({ booking }: Props) {
  const { disableWebCheckinPopup } = useContext(FeatureConfigContext);
  // The page info or its placeholders may be absent; the empty object then lets each text fall
  // back to the built-in one.
  const { baggageLabelModal } = useContext(MetaInfoContext).bookingConfirmationPage?.placeHolders ?? {};
  // Three states: undefined before the first opening, true while open, false once closed. Starting
  // with false would make a dialog not yet shown look like a dismissed one.
  const [isOpen, setIsOpen] = useState<boolean>();

  // It runs again whenever one of the pages behind the confirmation closes.
  useOnOpening(() => {
    // After the timer has fired the state is true or false, so a later run stops here and the
    // dialog doesn't return. If the cleanup clears the timer within the 200 ms, the state is still
    // undefined and the next run starts a new one.
    if (isOpen !== undefined) return;
    // The third argument is what setTimeout hands to the callback, so this calls setIsOpen(true).
    const timer = setTimeout(setIsOpen, PAUSE, true);
    return () => clearTimeout(timer);
  });

  // An empty text falls back too, which ?? would let through.
  const title = baggageLabelModal?.modalHeader || texts.modalHeader;
  const close = () => setIsOpen(false);
  // The flag and canCheckIn are tested here and not in the timer, so the state may be true with
  // nothing on show.
  return (
    <CustomModal
      visible={isOpen === true && !disableWebCheckinPopup && canCheckIn(booking)}
      title={title}
      onClose={close}
    >
      <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
        <View style={styles.dialog}>
          <View style={styles.head}>
            <AlertIcon width={19} height={20} viewBox="0 0 15 16" />
            <Text role="heading" aria-level={2} style={styles.heading}>
              {title}
            </Text>
          </View>
          <Text style={styles.info}>{baggageLabelModal?.modalDescription || texts.modalDescription}</Text>
          <View style={styles.buttons}>
            <CButton
              buttonType="outline"
              actionText={baggageLabelModal?.modalLaterCta || texts.modalLaterCta}
              onPress={close}
              customStyles={styles.button}
            />
            <CButton
              actionText={baggageLabelModal?.modalWebCheckInCta || texts.modalWebCheckInCta}
              onPress={() => goToCheckIn(booking)}
              customStyles={styles.button}
            />
          </View>
        </View>
      </View>
    </CustomModal>
  );
}

/** The way to web check-in, or why it isn't open. Whoever is checked in needs neither. */
export function WebCheckInBlock({ booking }: Props) {
  const { disableBaggageLabel, disableWebCheckinPopup } = useContext(FeatureConfigContext);
  const { webCheckInCTA } = useContext(MetaInfoContext).bookingConfirmationPage?.placeHolders ?? {};
  // With the block switched off, or no journey left to check in, nothing is shown. The popup flag
  // is milder: it hides the heading and the info below but leaves the button.
  if (disableBaggageLabel || journeysToCheckIn(booking).length === 0) return null;

  const isOpen = canCheckIn(booking);
  // The reason hangs on the isCheckinable flag and the button on canCheckIn, so the two are
  // decided apart.
  const reason = booking.flags.isCheckinable ? undefined : reasonForNotCheckinableBooking(booking);
  return (
    <View style={styles.block}>
      {!disableWebCheckinPopup && checksInOnWeb(booking) && (
        <>
          <Text role="heading" aria-level={2} style={styles.heading}>
            {webCheckInCTA?.infoHeading || texts.modalHeader}
          </Text>
          <Text style={styles.info}>{webCheckInCTA?.info || texts.modalDescription}</Text>
        </>
      )}
      <CButton
        buttonType={isOpen ? undefined : 'disabled'}
        actionText={webCheckInCTA?.webCheckInCTALabel || texts.modalWebCheckInCta}
        onPress={() => goToCheckIn(booking)}
        customStyles={isOpen && styles.open}
      />
      {reason && <Text style={styles.reason}>{reason}</Text>}
    </View>
  );
}

const { baseDarkTextColorWithOpacity, defaultPadding, white } = baseStyleGuide;

/**
 * The heading and info styles serve the dialog and the block alike, so a change shows in both.
 */
const styles = StyleSheet.create({
  dialog: { width: '90%', maxWidth: 480, gap: 12, padding: 20, borderRadius: 4, backgroundColor: white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  block: { gap: 8, padding: defaultPadding, backgroundColor: white },
  heading: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  info: { marginBottom: 8, lineHeight: 20, color: baseDarkTextColorWithOpacity(0.7) },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  open: { backgroundColor: baseStyleGuide.success },
  reason: { fontSize: baseStyleGuide.smallFontSize, color: baseDarkTextColorWithOpacity(0.6), textAlign: 'center' },
});
