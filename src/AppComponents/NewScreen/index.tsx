import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { ScreenDimsContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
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
      <Text role="heading" aria-level={2} style={[styles.title, isDesktop && styles.desktopTitle]}>
        Spin to Win
      </Text>
      <Link to="/#spinWheel-form" state={{ flow }} aria-label="Spin to Win" style={styles.picture}>
        <Wheel width="100%" height="100%" aspectRatio="xMidYMid meet" />
      </Link>
    </View>
  );
}

const styles = StyleSheet.create({
  teaser: {
    gap: 12,
    marginBottom: 8,
    padding: baseStyleGuide.defaultPadding,
    backgroundColor: baseStyleGuide.white,
  },
  title: {
    color: baseStyleGuide.primaryColor,
    fontSize: baseStyleGuide.largeFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
  },
  desktopTitle: { fontSize: baseStyleGuide.extraLargeFontSize, textAlign: 'center' },
  picture: {
    height: 220,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: baseStyleGuide.primaryColorFirstShade,
  },
});
