/*
 * Shows a picture with one button and a close control in a modal, and records in the store that it
 * has been dealt with. `visible` is constant, so the modal goes away only when its parent stops
 * rendering it. Both ways out end in `hide`.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CButton } from '#/components/CButton';
import { CustomModal } from '#/components/CustomModal';
import { Image } from '#/components/Image';
import { Touchable } from '#/components/Touchable';
import { setNewExpModal } from '#/features/App/model/actions';
import { CrossCloseIcon } from '#/icons';
import { trackEvent } from '#/utils/analytics/trackEvent';
import { baseStyleGuide } from '#/utils/styleGuide';
import picture from '#images/banners/newexperience.svg';
import { homeMessages } from './model/texts';

/** Greets those who know the site as it was before. */
export default function NewExperienceModal() {
  const dispatch = useDispatch();
  // The `setLocalStorage` flag goes along with every dismissal, whether the visitor accepts or
  // just closes.
  const hide = () => dispatch(setNewExpModal({ value: false, setLocalStorage: true }));
  // Only acceptance is tracked as a click; closing sends no event from here.
  const accept = () => {
    trackEvent('msiteClick', { clickCategory: 'New Experience Modal', clickAction: 'Click', clickLabel: 'Yes' });
    hide();
  };

  return (
    <CustomModal
      visible
      title="New experience"
      onClose={hide}
      content={
        <View style={styles.column}>
          <View style={styles.card}>
            <Image source={picture} style={styles.picture} alt="Your trips, check-in and offers in a new look" />
            <CButton actionText={homeMessages.newExperience.btnLabel} onPress={accept} customStyles={styles.button} />
          </View>
          <Touchable aria-label="Close" onPress={hide} hitSlop={16} style={styles.close}>
            <CrossCloseIcon width={16} height={16} fill={baseStyleGuide.white} />
          </Touchable>
        </View>
      }
    />
  );
}

/**
 * The ratio sets the picture's height from its width: in a container 400 wide the column takes
 * 360, and the picture is 360 / 2.25 = 160 high. The column stops growing at 500.
 */
const styles = StyleSheet.create({
  column: { width: '90%', maxWidth: 500, alignItems: 'center', gap: 20 },
  card: { width: '100%', borderRadius: 8, overflow: 'hidden', backgroundColor: baseStyleGuide.white },
  picture: { width: '100%', aspectRatio: 2.25 },
  button: { margin: baseStyleGuide.defaultPadding },
  close: { padding: 8 },
});
