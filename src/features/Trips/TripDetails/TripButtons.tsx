import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { ConfirmationModal } from '#/components/ConfirmationModal';
import { navigation } from '#/platform/navigation';
import { FeatureConfigContext } from '#/utils/appContexts';
import { helplines } from '#/utils/contactUs';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { isSoldElsewhere } from '../model/rules/changeGate';
import { isRestricted, type TripButton, tripButtons } from '../model/rules/tripButtons';
import { useOpenBooking } from '../useOpenBooking';

const looks: Readonly<Record<TripButton, { readonly label: string; readonly isOutlined?: boolean }>> = {
  checkin: { label: 'Web Check-In', isOutlined: true },
  modify: { label: 'Modify Flight Details' },
  cancel: { label: 'Cancel Booking', isOutlined: true },
  infants: { label: 'Add/Remove Infant' },
  nameCorrection: { label: 'Name Correction', isOutlined: true },
  help: { label: 'Need Help?' },
};

/** The ways to change the trip. */
export function TripButtons() {
  const { booking, addressOf } = useOpenBooking();
  const { isDesktop } = useContext(ScreenDimsContext);
  const [isRefused, setIsRefused] = useState(false);
  const buttons = tripButtons(booking, useContext(FeatureConfigContext));

  /** A code proves who the traveller is where the trip was booked elsewhere. */
  const addresses: Readonly<Record<TripButton, string>> = {
    checkin: addressOf('/checkin/trip-details'),
    modify: addressOf(isSoldElsewhere(booking) ? 'otp-modal-modify' : 'modify'),
    cancel: addressOf(isSoldElsewhere(booking) ? 'otp-modal-cancel' : 'cancel'),
    infants: addressOf('addremoveinfant'),
    nameCorrection: addressOf('/nameCorrection'),
    help: addressOf('needhelp'),
  };
  const press = (button: TripButton) => {
    if (isRestricted(booking, button)) setIsRefused(true);
    else navigation.push(addresses[button]);
  };

  return (
    <View style={styles.buttons}>
      {buttons.map((button) => (
        <CButton
          key={button}
          buttonType={looks[button].isOutlined ? 'outline' : 'default'}
          actionText={looks[button].label}
          onPress={() => press(button)}
        />
      ))}
      <ConfirmationModal
        visible={isRefused}
        title="We regret the inconvenience caused."
        description={`Kindly contact with our reservation team.\n${helplines}`}
        isDesktop={isDesktop}
        primaryButtonText="OK"
        onPrimaryButtonPress={() => setIsRefused(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 12, padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
});
