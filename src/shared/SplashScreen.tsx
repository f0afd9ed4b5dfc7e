import { StyleSheet, View } from 'react-native';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { whiteLogo } from '#/platform/whiteLogo';
import { gradient } from '#/utils/gradient';
import { baseStyleGuide } from '#/utils/styleGuide';

/** `note` tells why it stays so long. */
export const SplashScreen = ({ note }: { note?: string }) => (
  <View style={styles.screen} testID="splash-screen">
    <Image source={whiteLogo} style={styles.logo} resizeMode="contain" alt="Velora" />
    {note ? (
      <Text role="status" style={styles.note}>
        {note}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    ...gradient(baseStyleGuide.primaryColor, baseStyleGuide.primaryColorFirstShade),
  },
  logo: { width: 259, maxWidth: '80%', height: 70 },
  note: {
    position: 'absolute',
    top: '50%',
    marginTop: 50,
    paddingHorizontal: 30,
    textAlign: 'center',
    color: baseStyleGuide.white,
  },
});
