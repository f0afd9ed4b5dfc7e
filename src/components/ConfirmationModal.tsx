/*
 * Puts a title, a description and one or two buttons on a card inside `CustomModal`, in a phone or
 * a desktop look. It keeps no state and closes nothing itself: the caller owns `visible` and has
 * to clear it in its handlers. The buttons and the modal's `onClose` go through `confirm` and
 * `decline`, so pressing the second button and leaving the dialog have the same effect.
 */
import { StyleSheet, View } from 'react-native';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { CustomModal } from './CustomModal';
import { Text } from './Text';
import { Touchable } from './Touchable';

/**
 * The union ties the second button's text to its handler: giving one without the other fails the
 * type check, so a button that does nothing cannot be asked for.
 */
type Props = {
  visible: boolean;
  title: string;
  description: string;
  primaryButtonText: string;
  onPrimaryButtonPress: () => void;
  isDesktop?: boolean;
} & (
  | { secondaryButtonText: string; onSecondaryButtonPress: () => void }
  | { secondaryButtonText?: undefined; onSecondaryButtonPress?: undefined }
);

/**
 * Asks a yes-or-no question; leaving it with Escape or the back button declines. Without a second button it only tells
 * something.
 */
export function ConfirmationModal({ visible, title, description, isDesktop, ...buttons }: Props) {
  // Both looks must define the same keys, because the markup below reads them without asking which
  // one it got.
  const look = isDesktop ? desktopStyles : phoneStyles;
  // Calls the handler without arguments, so the press event does not reach the caller.
  const confirm = () => buttons.onPrimaryButtonPress();
  // With a single button there is no second handler, and `??` falls back to the first one: Escape
  // on a mere notice then counts as pressing its button.
  const decline = () => (buttons.onSecondaryButtonPress ?? buttons.onPrimaryButtonPress)();

  return (
    <CustomModal visible={visible} onClose={decline} title={title}>
      <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
        <View style={[styles.card, look.card]}>
          <Text role="heading" aria-level={2} style={look.title}>
            {title}
          </Text>
          <Text style={look.description}>{description}</Text>
          <View style={styles.buttons}>
            {buttons.secondaryButtonText && (
              <Touchable onPress={decline} style={[styles.button, look.secondaryButton]}>
                <Text style={look.secondaryText}>{buttons.secondaryButtonText}</Text>
              </Touchable>
            )}
            <Touchable onPress={confirm} style={[styles.button, look.primaryButton]}>
              <Text style={look.primaryText}>{buttons.primaryButtonText}</Text>
            </Touchable>
          </View>
        </View>
      </View>
    </CustomModal>
  );
}

const { baseDarkTextColorWithOpacity, boldFontWeight, secondaryColor, semiBoldFontWeight, white } = baseStyleGuide;

const styles = StyleSheet.create({
  card: { borderRadius: 4, backgroundColor: white },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 20 },
  button: { alignItems: 'center', justifyContent: 'center' },
});

/** As high as a finger needs, in a row of 20. */
const phoneButton = { width: 70, height: 44, marginVertical: -12 };

const phoneStyles = StyleSheet.create({
  card: { width: '90%', padding: 16 },
  title: { fontSize: baseStyleGuide.mediumFontSize, fontWeight: semiBoldFontWeight, marginBottom: 8 },
  description: { fontSize: baseStyleGuide.smallFontSize, color: baseDarkTextColorWithOpacity(0.5) },
  primaryButton: phoneButton,
  primaryText: { fontWeight: semiBoldFontWeight, color: secondaryColor },
  secondaryButton: phoneButton,
  secondaryText: { fontWeight: semiBoldFontWeight, color: baseDarkTextColorWithOpacity(0.3) },
});

/**
 * Two buttons and the gap of 10 take 110 + 10 + 110 = 230 of the 442 that the card of 482 leaves
 * between its paddings.
 */
const desktopButton = { width: 110, height: 48, borderRadius: 4 };

const desktopStyles = StyleSheet.create({
  card: { width: 482, padding: 20 },
  title: { fontSize: baseStyleGuide.largeFontSize, fontWeight: boldFontWeight, marginBottom: 10 },
  description: { fontSize: baseStyleGuide.mediumFontSize, color: baseDarkTextColorWithOpacity(0.5) },
  primaryButton: { ...desktopButton, marginLeft: 10, backgroundColor: secondaryColor },
  primaryText: { fontWeight: boldFontWeight, color: white },
  secondaryButton: desktopButton,
  secondaryText: { fontWeight: boldFontWeight, color: secondaryColor },
});
