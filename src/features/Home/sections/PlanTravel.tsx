/*
 * Presents three travel offers as tiles that open outside pages. The offers table supplies the
 * texts and addresses, Tile draws one entry and reports its click, and PlanTravel arranges them:
 * in a Strip under the section title on phones, in a single row beside the title on desktop.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Strip } from '#/components/Strip';
import { Text } from '#/components/Text';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Section, SectionTitle, useCardWidth } from './Section';

interface Offer {
  readonly title: string;
  readonly description: string;
  readonly link: string;
}

/**
 * The title is also the React key and the value reported on a click, so it must be unique, and
 * rewording it changes the reports. The ReturnUrl value has its slashes encoded as %2F because it
 * is a path carried inside a query.
 */
const offers: readonly Offer[] = [
  {
    title: 'Group Bookings',
    description: 'Quick responses, effortless tracking, and a seamless booking journey.',
    link: settings.groupBookingUrl,
  },
  {
    title: 'SME Skyline',
    description: 'Exclusive fares, flexible changes & premium perks for small and medium enterprises.',
    link: `${settings.smeUrl}/Account/Login?ReturnUrl=%2FHome%2FLandingPage`,
  },
  {
    title: 'Corporate Traveller',
    description: 'Customised travel solutions for business professionals.',
    link: `${settings.staticPagesUrl}/CorporateQueries.aspx`,
  },
];

function Tile({ title, description, link }: Offer) {
  const { isDesktop } = useContext(ScreenDimsContext);
  // Only the phone layout uses this width, but a hook must run on every render, so it is called
  // before the layout is chosen.
  const width = useCardWidth(100);
  const track = () =>
    trackAdobeEvent.updateDigitalDataWithEventAndData('Plan_Your_Travel_Clicks', { pgPlnTravel: title });
  return (
    <Link
      to={link}
      external
      onClick={track}
      testID="trip-addons"
      style={[styles.tile, isDesktop ? styles.desktopTile : { width }]}
    >
      <Text style={[styles.title, isDesktop && styles.desktopTitle]}>{title}</Text>
      <Text style={[styles.description, isDesktop && styles.desktopDescription]}>{description}</Text>
    </Link>
  );
}

export function PlanTravel() {
  const { isDesktop } = useContext(ScreenDimsContext);
  const title = 'Tailor-made For You';
  const tiles = offers.map((offer) => <Tile key={offer.title} {...offer} />);
  if (!isDesktop) {
    return (
      <Section title={title}>
        <Strip>{tiles}</Strip>
      </Section>
    );
  }
  // Section gets no title here, since the heading takes the first fifth of the row. In a row of
  // 1000 the heading is 200 wide, three gaps take 30, and each tile gets a third of the remaining
  // 770, about 257.
  return (
    <Section>
      <View style={styles.row}>
        <View style={styles.heading}>
          <SectionTitle title={title} />
        </View>
        {tiles}
      </View>
    </Section>
  );
}

/**
 * The desktop styles come later in the style arrays and so win: a tile's least height drops from
 * 133 to 125.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  heading: { width: '20%', justifyContent: 'center' },
  tile: {
    minHeight: 133,
    gap: 6,
    padding: 14,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: baseStyleGuide.lightGrey,
    backgroundColor: baseStyleGuide.white,
  },
  desktopTile: { flex: 1, minHeight: 125 },
  title: { fontSize: 22, fontWeight: baseStyleGuide.semiBoldFontWeight },
  desktopTitle: { fontSize: baseStyleGuide.mediumFontSize },
  description: { fontSize: baseStyleGuide.pseudoMediumFontSize, lineHeight: 22, color: baseStyleGuide.darkGrey },
  desktopDescription: { fontSize: 14, lineHeight: 20 },
});
