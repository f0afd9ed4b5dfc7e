/*
 * Shows a card that invites the guest to ask for help and opens HelpDialog when its button is
 * pressed. The screen width decides between two arrangements of the same avatar and button, while
 * one isAsking flag drives the dialog for both. The button sets the flag and the dialog's close
 * callback clears it.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { ChatBubble } from '#/icons';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Agent } from '../pictures/Agent';
import { HelpDialog } from './HelpDialog';

/**
 * The viewBox is a square of 140 units that starts at (5, 22), so it fits the 70 by 70 drawing at
 * half scale without distortion. The round frame comes from a radius of 35, half the side,
 * together with the hidden overflow that cuts off the corners.
 */
const Avatar = () => (
  <View style={styles.avatar}>
    <Agent width={70} height={70} viewBox="5 22 140 140" />
  </View>
);

/** Miss Aria, the assistant. */
export function ChatBot() {
  const { isDesktop } = useContext(ScreenDimsContext);
  const [isAsking, setIsAsking] = useState(false);
  const buttonContent = (
    <View style={styles.buttonContent}>
      <ChatBubble width={10} height={10} fill={white} />
      <Text style={styles.buttonLabel}>{isDesktop ? 'Talk Now' : 'Help'}</Text>
    </View>
  );
  // Built once and placed by either layout: under the texts on desktop, at the end of the row on a
  // phone.
  const button = (
    <CButton
      renderActionTextWithIcon={() => buttonContent}
      onPress={() => setIsAsking(true)}
      customStyles={styles.button}
    />
  );

  // The dialog stands beside the cards, not inside one, so it stays mounted and open when a resize
  // swaps the layout.
  return (
    <>
      {isDesktop ? (
        <View style={[styles.card, styles.desktopCard]}>
          <Avatar />
          <View style={styles.texts}>
            <Text style={styles.desktopTitle}>Ask Miss Aria</Text>
            <Text style={styles.line}>Our assistant will be happy to help</Text>
            {button}
          </View>
        </View>
      ) : (
        <View style={styles.card}>
          <Avatar />
          <View style={styles.texts}>
            <Text style={styles.title}>Chat with Miss Aria,</Text>
            <Text style={styles.redLine}>our chat assistant</Text>
          </View>
          {button}
        </View>
      )}
      <HelpDialog isOpen={isAsking} close={() => setIsAsking(false)} />
    </>
  );
}

/**
 * This must come before the style sheet, which reads these names as the module loads. ChatBot
 * above can use white because it runs only later, at render.
 */
const { extraSmallFontSize, primaryColor, semiBoldFontWeight, white } = baseStyleGuide;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 86 },
  desktopCard: { width: 286, minHeight: 93, padding: 8, borderWidth: 1, borderRadius: 5, borderColor: '#ffd5d6' },
  avatar: { width: 70, height: 70, borderRadius: 35, backgroundColor: '#ffd5d6', overflow: 'hidden' },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: 14, fontWeight: semiBoldFontWeight },
  desktopTitle: { fontSize: baseStyleGuide.pseudoMediumFontSize },
  line: { fontSize: extraSmallFontSize, color: baseStyleGuide.doveGrayApproxColor },
  redLine: { fontSize: extraSmallFontSize, color: primaryColor },
  button: { width: 90, paddingVertical: 7, paddingHorizontal: 8, backgroundColor: primaryColor },
  buttonContent: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  buttonLabel: { color: white, fontSize: baseStyleGuide.smallFontSize, fontWeight: semiBoldFontWeight },
});
