/*
 * Puts the home page together and decides what shows in its place or on top of it. The location's
 * hash is looked at first: if it names a sub-screen, that is rendered instead of the page.
 * Otherwise the banner, top bar, sections, tab bar, loader and greeting modal are stacked in one
 * view. The menu, banner and scroll state live in HomeScreen and are handed down, so they outlast
 * the parts that use them.
 */
import { Suspense, useContext, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import { WidePage } from '#/components/Centred';
import { lazyExtra, lazyPart, preloadWhenIdle } from '#/components/lazyScreen';
import { selectIsLoggedIn, selectShowNewExpModal, selectUserTokenDetails } from '#/features/App/model/selectors';
import { Footer } from '#/shared/Footer';
import { Loader } from '#/shared/Loader';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { gradient } from '#/utils/gradient';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { AppBanner } from './AppBanner';
import { HomeHeader } from './HomeHeader';
import { selectIsChangingSession } from './model/selectors';
import { hasSubScreen, SubScreen, subScreens } from './SubScreen';
import { Sections } from './sections';
import { useHomeOpening } from './useHomeOpening';

/**
 * The lazy components are made once, at module level. Made inside a component, each render would
 * yield a new type and React would mount it afresh.
 */
const MemberMenu = lazyPart(() => import('./MemberMenu'));
const NewExperienceModal = lazyExtra(() => import('./NewExperienceModal'));
const SiteHeader = lazyPart(() => import('./SiteHeader'));

function TabBar() {
  return (
    <Footer
      featureConfig={useContext(FeatureConfigContext)}
      metaInfo={useContext(MetaInfoContext)}
      isLoggedIn={useSelector(selectIsLoggedIn)}
      userTokenDetails={useSelector(selectUserTokenDetails)}
    />
  );
}

function NewExperience() {
  const { disableNewExpModal } = useContext(FeatureConfigContext);
  const isUnseen = useSelector(selectShowNewExpModal);
  // Shows on the web only, while the store marks the modal as unseen and the configuration does
  // not disable it. The import starts only when all three hold.
  if (Platform.OS !== 'web' || disableNewExpModal || !isUnseen) return null;
  return (
    <Suspense>
      <NewExperienceModal />
    </Suspense>
  );
}

type TopBarProps = { isMenuOpen: boolean; setIsMenuOpen: (isOpen: boolean) => void };

function TopBar({ isMenuOpen, setIsMenuOpen }: TopBarProps) {
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const { isDesktop } = useContext(ScreenDimsContext);
  // Suspense has no fallback here, so nothing shows while the header loads. The wrapper's fixed
  // height of 60 keeps the sections below from jumping when it arrives.
  if (isDesktop) {
    return (
      <View style={styles.siteHeader}>
        <Suspense>
          <SiteHeader />
        </Suspense>
      </View>
    );
  }
  // The login check matters besides `isMenuOpen`: the flag belongs to HomeScreen and may still be
  // true when the session ends.
  return (
    <>
      <HomeHeader toggleMenu={() => setIsMenuOpen(!isMenuOpen)} />
      {isMenuOpen && isLoggedIn && (
        <Suspense>
          <MemberMenu close={() => setIsMenuOpen(false)} />
        </Suspense>
      )}
    </>
  );
}

export function HomeScreen() {
  const { hash } = useLocation();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [isBannerHidden, setIsBannerHidden] = useState(false);
  // Kept here because Sections unmounts while a sub-screen shows, and a ref of its own would be
  // lost with it.
  const scrollOffset = useRef(0);
  const isChangingSession = useLasting(useSelector(selectIsChangingSession));
  useHomeOpening();
  useEffect(() => {
    // All at once: they are so small that one after the other would mostly wait for the line.
    const stops = [...subScreens, MemberMenu].map((screen) => preloadWhenIdle([screen]));
    // Each preload returned its own stop function, so leaving the page has to call them one by
    // one.
    return () => {
      for (const stopLoading of stops) stopLoading();
    };
  }, []);

  // This return must stay below the hooks. The hash can change between renders, and React needs
  // the same hooks in the same order each time.
  if (hasSubScreen(hash)) return <SubScreen hash={hash} />;
  return (
    <WidePage value>
      <View style={styles.screen}>
        {safeArea.renderSafeAreaView()}
        {!isBannerHidden && <AppBanner hide={() => setIsBannerHidden(true)} />}
        <TopBar isMenuOpen={isMenuOpen} setIsMenuOpen={setIsMenuOpen} />
        <Sections scrollOffset={scrollOffset} />
        <TabBar />
        <Loader visible={isChangingSession} />
        <NewExperience />
      </View>
    </WidePage>
  );
}

const { primaryColor, primaryColorFirstShade } = baseStyleGuide;

const styles = StyleSheet.create({
  screen: { flex: 1, ...gradient(primaryColor, primaryColorFirstShade) },
  siteHeader: { zIndex: 1, height: 60 },
});
