import { Dimensions, Image, StyleSheet, View } from 'react-native';
import { gradient } from '#/utils/gradient';
import { baseStyleGuide } from '#/utils/styleGuide';
import logo from '#images/airline-logos/velora-white.png';

export const SplashScreen = () => (
  <View style={styles.screen} testID="splash-screen">
    <Image source={logo} style={styles.logo} resizeMode="contain" alt="Velora" />
  </View>
);

const styles = StyleSheet.create({
  screen: {
    height: Dimensions.get('window').height,
    alignItems: 'center',
    justifyContent: 'center',
    ...gradient(baseStyleGuide.primaryColor, baseStyleGuide.primaryColorFirstShade),
  },
  logo: { width: 259, height: 70 },
});
