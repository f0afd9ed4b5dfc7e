import { Fragment, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { airlineName } from '#/clientConfig/airlineName';
import { pictureOf } from '#/clientConfig/pictures';
import { Centred } from '#/components/Centred';
import { Image } from '#/components/Image';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { contactUs } from '#/utils/contactUs';
import { baseStyleGuide } from '#/utils/styleGuide';
import { StoreBadges } from '../HomeStaticContent/AppDownload';
import { ChatBot } from '../HomeStaticContent/ChatBot';
import { SupportLines } from '../HomeStaticContent/CustomerSupport';
import { SocialLinks } from '../HomeStaticContent/FollowUs';
import { BottomLinks, MiscLinks } from './links';

const { description1 } = contactUs;

type TextLinkProps = { to: string; label: string; onClick?: (event: GestureResponderEvent) => void };

/** Underlined while the pointer is on it. */
function TextLink({ to, label, onClick }: TextLinkProps) {
  const [isHovered, setIsHovered] = useState(false);
  return (
    <View onPointerEnter={() => setIsHovered(true)} onPointerLeave={() => setIsHovered(false)}>
      <LinkText to={to} external={!onClick} onClick={onClick} style={[styles.link, isHovered && styles.hoveredLink]}>
        {label}
      </LinkText>
    </View>
  );
}

const Columns = () => (
  <View style={styles.columns}>
    {MiscLinks.map(({ id, label, content }) => (
      <View key={id} style={styles.column}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {label}
        </Text>
        {content.map(({ id: row, label: name, url }) => (
          <TextLink key={row} to={url} label={name} />
        ))}
      </View>
    ))}
  </View>
);

const Contacts = () => (
  <View style={styles.contacts}>
    <Text style={styles.strong}>For Reservations or Customer Support:</Text>
    <View style={styles.lines}>
      <SupportLines />
    </View>
    {globalThis.myLandBot && <ChatBot />}
    <View style={styles.social}>
      <Text style={styles.follow}>Follow us</Text>
      <View style={styles.sites}>
        <SocialLinks size={25} />
      </View>
    </View>
    <Text style={styles.title}>Download our mobile app</Text>
    <StoreBadges />
  </View>
);

const cards = ['visa', 'mastercard', 'amex', 'rupay', 'upi'];

const PaymentLogos = () => (
  <View style={styles.cards}>
    {cards.map((card) => (
      <Image key={card} source={{ uri: pictureOf(card) }} resizeMode="contain" style={styles.card} alt={card} />
    ))}
  </View>
);

/** The end of the airline's site in wide windows. "Home" leads back to its top. */
export default function Footer({ refresh }: { refresh: () => void }) {
  const goHome = (event: GestureResponderEvent) => {
    event.preventDefault();
    refresh();
  };
  return (
    <View style={styles.footer}>
      <Centred style={styles.top}>
        <Columns />
        <Contacts />
      </Centred>
      <Centred style={styles.note}>
        <Text style={styles.small}>
          <Text style={styles.noteTitle}>Note:</Text> We log the IP addresses of the visitors on our website for
          security reasons.
        </Text>
        <PaymentLogos />
      </Centred>
      <View style={styles.line} />
      <Centred style={styles.rights}>
        <Text style={styles.small}>
          {`© ${new Date().getFullYear()} ${airlineName}. All rights reserved.\n`}
          {`Registered office: ${description1.replaceAll('\n', ', ')}`}
        </Text>
        <View style={styles.bottomLinks}>
          <TextLink to="/" label="Home" onClick={goHome} />
          {BottomLinks.map(({ id, label, url }) => (
            <Fragment key={id}>
              <Text style={styles.dot}>•</Text>
              <TextLink to={url} label={label} />
            </Fragment>
          ))}
        </View>
      </Centred>
    </View>
  );
}

const { boldFontWeight, defaultPadding, pseudoMediumFontSize, semiBoldFontWeight, smallFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  footer: { backgroundColor: baseStyleGuide.white },
  top: { flexDirection: 'row', gap: 20, paddingTop: 50, paddingHorizontal: defaultPadding },
  columns: { flex: 1, flexDirection: 'row', gap: 20 },
  column: { flex: 1, gap: 7 },
  title: { marginBottom: 8, fontSize: pseudoMediumFontSize, fontWeight: boldFontWeight },
  link: { color: baseStyleGuide.doveGrayApproxColor, fontSize: 13, lineHeight: 18 },
  hoveredLink: { textDecorationLine: 'underline' },
  contacts: { width: 286 },
  strong: { fontWeight: boldFontWeight },
  lines: { marginTop: 8, marginBottom: 14 },
  social: { gap: 10, marginBottom: 20 },
  sites: { flexDirection: 'row', marginHorizontal: -7, marginVertical: -5 },
  follow: { fontSize: pseudoMediumFontSize, fontWeight: semiBoldFontWeight },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 30,
    paddingBottom: 8,
    paddingHorizontal: defaultPadding,
  },
  noteTitle: { fontWeight: semiBoldFontWeight },
  small: { color: baseStyleGuide.doveGrayApproxColor, fontSize: 11, lineHeight: 17 },
  cards: { flexDirection: 'row', gap: 10 },
  card: { width: 38, height: 24 },
  line: { height: 1, backgroundColor: baseStyleGuide.borderColor },
  rights: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 20,
    paddingHorizontal: defaultPadding,
  },
  bottomLinks: { flexDirection: 'row', alignItems: 'center' },
  dot: { marginHorizontal: 10, fontSize: smallFontSize, opacity: 0.3 },
});
