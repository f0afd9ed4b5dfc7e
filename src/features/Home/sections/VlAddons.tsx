import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Strip } from '#/components/Strip';
import { Text } from '#/components/Text';
import type { IconComponent } from '#/icons/CreateIcon';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import {
  BaggagePicture,
  ExtraSeatPicture,
  PrevoPicture,
  TarlaCafePicture,
  TarlaMaxPicture,
  TarlaPlusPicture,
} from './pictures/addonPictures';
import { Section, useCardWidth } from './Section';

interface Addon {
  readonly title: string;
  /** The last letters of the title where they are drawn smaller. */
  readonly smallLetters?: string;
  readonly description: string;
  readonly path: string;
  readonly Picture: IconComponent;
}

const addons: readonly Addon[] = [
  {
    title: 'TarlaMax',
    description:
      'Upgrade your flying experience with more space and a host of convenient services and priority privileges.',
    path: '/tarlaMax.aspx',
    Picture: TarlaMaxPicture,
  },
  {
    title: 'TarlaCafé',
    description: 'Pamper your taste buds with our variety of delicious hot meals and sandwiches.',
    path: '/tarlaCafe.aspx',
    Picture: TarlaCafePicture,
  },
  {
    title: 'Excess Baggage',
    description:
      'Avoid last-minute baggage hassles at the airport-pre-book your excess baggage now and save up to 10%!',
    path: '/ExcessBaggage.aspx',
    Picture: BaggagePicture,
  },
  {
    title: 'Pre',
    smallLetters: 'vo',
    description: 'Enjoy Priority Check-in, Boarding & Baggage Delivery for just ₹499/₹699 (Domestic/International)!',
    path: '/Prevo.aspx',
    Picture: PrevoPicture,
  },
  {
    title: 'Extra Seat',
    description:
      'Enjoy added privacy, extra space, and up to 10kg additional baggage allowance with an extra seat or row!',
    path: '/ExtraSeat.aspx',
    Picture: ExtraSeatPicture,
  },
  {
    title: 'TarlaPlus',
    description: 'Enjoy priority services with a meal and beverage at ₹500. Add your preferred seat for an extra cost.',
    path: '/tarlaPlus.aspx',
    Picture: TarlaPlusPicture,
  },
];

function Tile({ title, smallLetters, description, path, Picture }: Addon) {
  const { isDesktop } = useContext(ScreenDimsContext);
  const phoneWidth = useCardWidth(60);
  const titleSize = isDesktop ? 22 : 20;
  return (
    <Link
      to={settings.staticPagesUrl + path}
      external
      testID="trip-addons"
      style={[styles.tile, { width: isDesktop ? 390 : phoneWidth }]}
    >
      <View style={{ height: isDesktop ? 192 : 185 }}>
        <Picture width="100%" height="100%" aspectRatio="xMidYMid slice" />
      </View>
      <View style={styles.texts}>
        <Text style={[styles.title, { fontSize: titleSize }]}>
          {title}
          {smallLetters && <Text style={{ fontSize: 0.6 * titleSize }}>{smallLetters}</Text>}
        </Text>
        <Text style={[styles.description, isDesktop && styles.desktopDescription]}>{description}</Text>
      </View>
    </Link>
  );
}

export const VlAddons = () => (
  <Section title="Recommended Add-Ons">
    <Strip>
      {addons.map((addon) => (
        <Tile key={addon.path} {...addon} />
      ))}
    </Strip>
  </Section>
);

const styles = StyleSheet.create({
  tile: {
    borderWidth: 1,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    borderColor: baseStyleGuide.borderColor,
    overflow: 'hidden',
  },
  texts: { gap: 6, padding: baseStyleGuide.defaultPadding },
  title: { color: baseStyleGuide.primaryColor, fontWeight: baseStyleGuide.semiBoldFontWeight },
  description: { fontSize: baseStyleGuide.regularFontSize, lineHeight: 20, color: baseStyleGuide.darkGrey },
  desktopDescription: { fontSize: 14 },
});
