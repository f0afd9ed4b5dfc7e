/*
 * Draws an offer as a bordered card with a logo, a description and a validity date, and hands
 * `HoverableView` a shadow style for hovering. It is purely presentational and shows its texts as
 * they are given.
 */
import { type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { HoverableView } from '#/components/HoverableView';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import veloraLogo from '#images/airline-logos/velora.png';

type Props = {
  /**
   * Falls back to the bundled logo when left out.
   */
  source?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  description?: string;
  /**
   * Already formatted by the caller; the words "Valid till:" are drawn with or without it.
   */
  date?: string;
  cardStyle?: StyleProp<ViewStyle>;
};

/**
 * Caller styles follow the built-in ones, so `imageStyle` can resize the 74 by 20 logo and
 * `cardStyle` can replace the card's width.
 */
export function OfferCard({ source = veloraLogo, imageStyle, description, date, cardStyle }: Props) {
  return (
    <HoverableView style={[baseStyleSheet.fullBorder, styles.card, cardStyle]} onHover={styles.hoveredCard}>
      <Image source={source} resizeMode="contain" style={[styles.logo, imageStyle]} />
      <Text style={styles.description}>{description}</Text>
      <Text style={styles.validity}>
        Valid till: <Text style={styles.date}>{date}</Text>
      </Text>
    </HoverableView>
  );
}

const { boldFontWeight, boulderApproxColor, codGrayApproxColor, galleryApproxColor, smallFontSize } = baseStyleGuide;

/**
 * In a place 300 wide, `maxWidth` shrinks the 362 card to 300.
 */
const styles = StyleSheet.create({
  card: {
    width: 362,
    maxWidth: '100%',
    alignItems: 'flex-start',
    paddingVertical: 15,
    paddingHorizontal: 20,
    borderColor: galleryApproxColor,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.white,
  },
  hoveredCard: { boxShadow: `${galleryApproxColor} 0px 15px 20px 0px` },
  logo: { width: 74, height: 20 },
  description: { marginVertical: 15 },
  validity: { color: boulderApproxColor, fontSize: smallFontSize },
  date: { color: codGrayApproxColor, fontWeight: boldFontWeight },
});
