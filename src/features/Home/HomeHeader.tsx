/*
 * Draws the bar at the top of the home page, with the logo as its first-level heading and one
 * button that serves members and guests alike. The login state from the store decides the button's
 * text, its press handler and what it announces to screen readers. The menu itself lives
 * elsewhere: the bar only calls `toggleMenu`.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Centred } from '#/components/Centred';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { selectCurrentUserInfo, selectIsLoggedIn } from '#/features/App/model/selectors';
import { Login } from '#/icons';
import { takeLostFocus } from '#/platform/focus';
import { navigation } from '#/platform/navigation';
import { whiteLogo } from '#/platform/whiteLogo';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';

export function HomeHeader({ toggleMenu }: { toggleMenu: () => void }) {
  const isLoggedIn = useSelector(selectIsLoggedIn);
  // Both `name` and its `first` may be missing. The greeting then passes an empty string to
  // camelize, not undefined.
  const { name } = useSelector(selectCurrentUserInfo);
  const signIn = () => navigation.push('/profile/sign-in', { redirectTo: '/' });

  // The popup hint is for members only, since a guest's press leaves for the sign-in page and
  // opens no dialog.
  return (
    <Centred role="banner" style={styles.bar}>
      <View ref={takeLostFocus} role="heading" aria-level={1}>
        <Image source={whiteLogo} resizeMode="contain" style={styles.logo} alt="Velora" />
      </View>
      <Touchable
        onPress={isLoggedIn ? toggleMenu : signIn}
        aria-haspopup={isLoggedIn ? 'dialog' : undefined}
        testID="home-login"
        style={styles.account}
      >
        <Text style={styles.greeting}>
          {isLoggedIn ? `Hi ${stringFormatting.camelize(name?.first ?? '')}` : 'Login'}
        </Text>
        <Login width={18} height={18} viewBox="0 0 16 16" />
      </Touchable>
    </Centred>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 16 },
  logo: { width: 97, height: 26 },
  account: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 52, paddingHorizontal: 16 },
  greeting: { color: baseStyleGuide.white, fontSize: baseStyleGuide.pseudoMediumFontSize },
});
