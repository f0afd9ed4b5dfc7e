/*
 * Shows a heading and a picture that is one large link to the game, with `flow` travelling in the
 * link's state. The rays lie behind the wheel and use `slice`, which fills the banner and crops
 * the excess; the wheel uses `meet`, which keeps it whole.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Centred } from '#/components/Centred';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Rays } from './Rays';
import { Wheel } from './Wheel';

type Props = {
  /** The flow that the game is played in. */
  flow: 'booking' | 'mmb';
};

/** Opens the spin-the-wheel game. */
export function NewScreen({ flow }: Props) {
  const { isDesktop } = useContext(ScreenDimsContext);
  return (
    <View style={styles.teaser}>
      <Centred style={styles.content}>
        <Text role="heading" aria-level={2} style={[styles.title, isDesktop && styles.desktopTitle]}>
          Spin to Win
        </Text>
        <Link to="/#spinWheel-form" state={{ flow }} aria-label="Spin to Win" style={styles.picture}>
          <View style={StyleSheet.absoluteFill}>
            <Rays width="100%" height="100%" aspectRatio="xMidYMid slice" />
          </View>
          <View style={styles.wheel}>
            <Wheel width="100%" height="100%" aspectRatio="xMidYMid meet" />
          </View>
        </Link>
      </Centred>
    </View>
  );
}

/**
 * The fixed height of 220 matches the height of both drawings. In a banner 720 wide the wheel
 * therefore stays at scale 1, while the rays double to 720 by 440 and lose half their height.
 * `overflow` keeps the rays within the rounded corners.
 */
const styles = StyleSheet.create({
  teaser: { marginBottom: 8, backgroundColor: baseStyleGuide.white },
  content: { gap: 12, padding: baseStyleGuide.defaultPadding },
  title: {
    color: baseStyleGuide.primaryColor,
    fontSize: baseStyleGuide.largeFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
  },
  desktopTitle: { fontSize: baseStyleGuide.extraLargeFontSize, textAlign: 'center' },
  wheel: { flex: 1 },
  picture: {
    height: 220,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: baseStyleGuide.primaryColor,
    overflow: 'hidden',
  },
});
