/*
 * Shows a note in a dialog that can be closed or continued from. Both ways out are callbacks of
 * the parent, which also decides whether the dialog is visible.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CrossCloseIcon } from '#/icons';
import { CarryForwardSSR } from '#/shared/CarryForwardSSR';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

/**
 * Neither button hides the dialog by itself: the parent has to change visible. Closing, by the
 * cross or through the modal, calls onClose and never onContinue.
 */
type Props = { visible: boolean; onContinue: () => void; onClose: () => void };

/**
 * Used twice, as the title given to the modal and as the heading drawn in the panel.
 */
const TITLE = 'Information';

/** What super senior citizens agree to before they go on. */
export const BookingTnCs = ({ visible, onContinue, onClose }: Props) => (
  <CustomModal visible={visible} onClose={onClose} title={TITLE}>
    <View style={[baseStyleSheet.modalEnvelop, styles.layer]}>
      <View style={styles.panel}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {TITLE}
        </Text>
        <Touchable aria-label="Close" onPress={onClose} hitSlop={16} style={styles.close}>
          <CrossCloseIcon width={10} height={10} fill={baseStyleGuide.black} />
        </Touchable>
        <ScrollView style={styles.body}>
          <CarryForwardSSR platinumCitizen />
        </ScrollView>
        <CButton
          actionText="Continue"
          onPress={onContinue}
          testID="discount-note-continue"
          customStyles={styles.button}
        />
      </View>
    </View>
  </CustomModal>
);

/**
 * The panel may take up to 80% of the height. As the body doesn't grow, a short text leaves the
 * panel small, while a long one scrolls between heading and button. The cross is positioned
 * absolutely, so the heading stays centred.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
  panel: {
    width: '95%',
    maxWidth: 600,
    maxHeight: '80%',
    padding: baseStyleGuide.defaultPadding,
    borderRadius: 4,
    backgroundColor: baseStyleGuide.white,
  },
  title: { marginVertical: 12, textAlign: 'center', fontSize: baseStyleGuide.largeFontSize },
  close: { position: 'absolute', top: 24, right: 20 },
  body: { flexGrow: 0, marginVertical: 12 },
  button: { alignSelf: 'flex-end' },
});
