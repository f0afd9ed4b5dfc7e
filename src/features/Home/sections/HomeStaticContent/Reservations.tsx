/*
 * Shows the way to the contact page and the reservation numbers as links that can be dialled, next
 * to a picture of an agent. On the web, the chat card comes between them if the hosting page has
 * set myLandBot. That global is read at render and is not watched, so a widget that arrives later
 * shows up only with the next render.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { RightChveron } from '#/icons';
import { contactUs } from '#/utils/contactUs';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Agent } from '../pictures/Agent';
import { Section } from '../Section';
import { ChatBot } from './ChatBot';
import { PhoneLink } from './contactLinks';

/**
 * It has to be var: TypeScript does not add let or const declarations to the type of globalThis.
 */
declare global {
  /** The chat widget, where the page that hosts the app brings one. */
  var myLandBot: object | undefined;
}

/** How a guest reaches the airline. */
export const Reservations = () => (
  <Section>
    <Link to="/#contactUs" style={styles.contactUs}>
      <Text style={styles.title}>Contact Us</Text>
      <RightChveron width={12} height={12} />
    </Link>
    {Platform.OS === 'web' && globalThis.myLandBot && <ChatBot />}
    <View style={styles.columns}>
      <View style={styles.numbers}>
        <Text style={styles.lead}>For reservations call us on:</Text>
        {contactUs.reservationNumbers.map(({ tel, label }) => (
          <PhoneLink key={tel} tel={tel} label={label} isLarge />
        ))}
      </View>
      <View style={styles.agent}>
        <Agent width="100%" height="100%" aspectRatio="xMidYMax meet" />
      </View>
    </View>
  </Section>
);

/**
 * The link's padding of 8 enlarges its touch area and the margin of -8 cancels it in the layout.
 * The columns pull in the space below them by defaultPadding, and the picture is aligned to the
 * bottom of its box.
 */
const styles = StyleSheet.create({
  contactUs: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: -8,
    paddingVertical: 8,
  },
  title: { fontSize: 22, fontWeight: baseStyleGuide.semiBoldFontWeight },
  columns: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: -baseStyleGuide.defaultPadding },
  numbers: { justifyContent: 'center' },
  agent: { flexShrink: 1, width: 150, height: 200 },
  lead: { marginBottom: 2, fontSize: 14, color: baseStyleGuide.darkGrey },
});
