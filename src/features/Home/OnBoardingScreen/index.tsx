/*
 * Builds the greeting page: a welcome area with logo, tagline and picture above a card that holds
 * the sign-in form. One entries object from useSignIn is shared by the country choice, which
 * writes the country into it, and by the form, which edits and submits the rest. The window's
 * height decides between the normal and the low layout, and how far the page scrolls when a field
 * gains focus.
 */
import { useContext, useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { fetchPicture, Image } from '#/components/Image';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CrossCloseIcon } from '#/icons';
import { whiteLogo } from '#/platform/whiteLogo';
import { CountryChoice } from '#/shared/CountryChoice';
import { Loader } from '#/shared/Loader';
import { gradient } from '#/utils/gradient';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import aeroplane from '#images/onboarding/aeroplane.png';
import { updateDigitalDataWithParamsUtilFunction } from '../model/clickAnalytics';
import { selectIsWaiting } from '../model/selectors';
import { GreetingForm } from './GreetingForm';
import { useOtherWays } from './useOtherWays';
import { useSignIn } from './useSignIn';

// Runs when this module is first loaded, before anything renders, so the picture's download need
// not wait for the Image below.
fetchPicture(String(aeroplane));

/**
 * Milliseconds between a field gaining focus and the page scrolling.
 */
const KEYBOARD_TIME = 400;

/** How far the form moves up, so that the keyboard covers neither the fields nor the buttons. */
const formOffset = (height: number) => {
  // A height of 667 gives 300, 568 gives 250 and 480 gives 220. Welcome turns low below the same
  // 600: it then has 34 less padding and a picture 70 less high, so the card starts 104 higher and
  // needs less scrolling. Keep the two limits equal.
  if (height >= 600) return 300;
  return height >= 530 ? 250 : 220;
};

function Welcome({ isLow }: { isLow: boolean }) {
  const { continueAsGuest } = useOtherWays();
  return (
    <View style={[styles.welcome, isLow && styles.lowWelcome]}>
      <Touchable aria-label="Continue as Guest" onPress={continueAsGuest} style={styles.close}>
        <CrossCloseIcon width={14} height={14} fill={baseStyleGuide.white} />
      </Touchable>
      <View role="heading" aria-level={1}>
        <Image source={whiteLogo} resizeMode="contain" style={styles.logo} alt="Velora" />
      </View>
      <Text style={styles.tagline}>
        Save more with a world of rewards, privileges, and delight, every time you fly.
      </Text>
      <Image source={aeroplane} resizeMode="contain" style={[styles.aeroplane, isLow && styles.lowAeroplane]} />
    </View>
  );
}

/** Greets newcomers to the mobile web site. */
export default function OnBoardingScreen() {
  const { height } = useContext(ScreenDimsContext);
  // The flag passes through useLasting before it reaches the loader, so the loader follows that
  // hook's result and not the store directly.
  const isWaiting = useLasting(useSelector(selectIsWaiting));
  const page = useRef<ScrollView>(null);
  const form = useSignIn();

  // The empty dependency list reports the page view once per mount, not on every keystroke that
  // renders the page anew.
  useEffect(() => {
    updateDigitalDataWithParamsUtilFunction({
      adobeEvent: 'Virtual_Global_Page_Load',
      data: { pgPgInfoPageName: 'Onboarding Page' },
    });
  }, []);

  const showForm = () => {
    // The ref is read only after the wait, and may be null by then if the page has gone, hence the
    // optional call. The offset uses the height known when the field gained focus, even if the
    // window changes during the wait.
    setTimeout(() => page.current?.scrollTo({ y: formOffset(height) }), KEYBOARD_TIME);
  };

  return (
    <CountryChoice current={form.entries.country} onChoose={(country) => form.enter({ country })}>
      <PageContent ref={page} role="main" style={styles.page} contentContainerStyle={styles.content}>
        {safeArea.renderSafeAreaView()}
        <Welcome isLow={height < 600} />
        <View style={styles.card}>
          <GreetingForm form={form} onFocus={showForm} />
        </View>
        <Loader visible={isWaiting} />
      </PageContent>
    </CountryChoice>
  );
}

const { primaryColor, primaryColorFirstShade, white } = baseStyleGuide;

const styles = StyleSheet.create({
  page: { flex: 1, ...gradient(primaryColor, primaryColorFirstShade) },
  /** Red beside the white card would look like a frame, and its padding keeps clear of a scroll bar. */
  content: { borderLeftWidth: 0, borderRightWidth: 0 },
  welcome: { alignItems: 'center', paddingTop: 50, paddingHorizontal: baseStyleGuide.defaultPadding },
  lowWelcome: { paddingTop: 16 },
  close: { position: 'absolute', top: 0, right: 0, padding: baseStyleGuide.defaultPadding },
  logo: { width: 200, height: 54 },
  tagline: { maxWidth: 320, marginVertical: 16, color: white, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  aeroplane: { width: '100%', height: 140 },
  lowAeroplane: { height: 70 },
  card: { flexGrow: 1, padding: 24, borderTopRightRadius: 60, backgroundColor: white },
});
