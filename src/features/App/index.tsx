/*
 * Draws the app's frame: it lays out the window, hands settings and screen size down through
 * contexts, and shows the routes behind the start-up gate. Errors and the session warning are
 * elements made once outside the components, so the page and the dialogs can show the same ones.
 * Each reads the store itself, so a new error does not redraw the routes.
 */
import { type ReactNode, Suspense, useContext, useEffect } from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import { ErrorHandler } from '#/components/ErrorHandler';
import { lazyPart } from '#/components/lazyScreen';
import { PhoneWindow } from '#/components/PhoneWindow';
import { BOARDING_PASS } from '#/features/WebCheckIn/model/boardingPassPage';
import { terminatePaymentSdk } from '#/platform/paymentSdk';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { FeatureConfigContext, MealsMetaInfoContext, MetaInfoContext } from '#/utils/appContexts';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { ToastsContext } from '#/utils/ToastsContext';
import { AppRoutes } from './AppRoutes';
import { authenticateToken, deleteErrorItem } from './model/actions';
import type { AppState } from './model/appState';
import {
  selectErrorList,
  selectFeatureConfig,
  selectIsLogOutDoubtful,
  selectMealsMetaInfo,
  selectMetaInfo,
  selectSessionTimer,
  selectWrapErrorInModal,
} from './model/selectors';
import { SessionTimers } from './SessionTimers';
import { StartUpGate } from './StartUpGate';
import { useClubSwitch } from './startUp';
import { useLayout } from './useLayout';

/**
 * Loaded only when the question is first asked, hence the `Suspense` around it in `Content`.
 */
const LogOutQuestion = lazyPart(() => import('./LogOutQuestion'));

function Errors() {
  const dispatch = useDispatch();
  return (
    <ErrorHandler
      errorList={useSelector(selectErrorList)}
      wrapErrorInModal={useSelector(selectWrapErrorInModal)}
      deleteError={(item) => dispatch(deleteErrorItem(item))}
    />
  );
}

const errors = <Errors />;

/** At the gate a pass must be seen, also when the session has ended: whoever leaves it begins anew. */
function usePassIsShown() {
  const { pathname } = useLocation();
  // `checkin` is missing until its container is first shown; the comparison then gives false. A
  // booking alone is not enough either: the path must be the pass's own page.
  const hasPass = useSelector(({ checkin }: AppState) => checkin?.boardingPass.booking !== undefined);
  return hasPass && pathname === BOARDING_PASS;
}

function Session() {
  const dispatch = useDispatch();
  const sessionTimer = useSelector(selectSessionTimer);
  const { isDesktop } = useContext(ScreenDimsContext);
  // Stands after the other hooks, since React needs the same hooks in the same order on each
  // render. While a pass is shown neither the warning nor its timers are mounted.
  if (usePassIsShown()) return null;
  return (
    <SessionTimers
      sessionTimerInfo={sessionTimer}
      onClickAction={(request) => dispatch(authenticateToken(request))}
      isDesktop={isDesktop}
    />
  );
}

/**
 * Its own dialogs get `errors` only. They cannot get `shownByDialogs`, which holds this very
 * element on iOS and would nest the session in itself.
 */
const session = (
  <ToastsContext value={errors}>
    <Session />
  </ToastsContext>
);
/** On an iPhone a dialog hides the warning that stands outside of it, too. */
const shownByDialogs =
  Platform.OS === 'ios' ? (
    <>
      {errors}
      {session}
    </>
  ) : (
    errors
  );

/**
 * The inner context reaches the routes alone. `session` stands outside it because it brings its
 * own, and `errors` comes last so that it is drawn over its siblings.
 */
function Content() {
  const isLogOutDoubtful = useSelector(selectIsLogOutDoubtful);
  return (
    <StartUpGate>
      <View nativeID="main-container" style={styles.page} testID="application-id">
        <ToastsContext value={shownByDialogs}>
          <AppRoutes />
        </ToastsContext>
        {session}
        {isLogOutDoubtful && (
          <Suspense>
            <LogOutQuestion />
          </Suspense>
        )}
        {errors}
      </View>
    </StartUpGate>
  );
}

/** Android draws its own bars over the window: the app stays between them. */
const AndroidFrame = ({ children }: { children: ReactNode }) => (
  <SafeAreaView edges={['top', 'bottom']} style={styles.androidFrame}>
    <StatusBar barStyle="light-content" />
    {children}
  </SafeAreaView>
);

export function App() {
  useClubSwitch();
  // The function is returned, not called: React runs it as the clean-up when the app unmounts.
  useEffect(() => terminatePaymentSdk, []);
  // One measurement serves twice: on the web its height fixes the window's, elsewhere the window
  // stretches by flex, and on all platforms it is what `ScreenDimsContext` hands down.
  const layout = useLayout();
  const content = (
    <View style={[styles.window, Platform.OS === 'web' ? { height: layout.height } : styles.stretched]}>
      <ScreenDimsContext value={layout}>
        <Content />
      </ScreenDimsContext>
    </View>
  );
  return (
    <FeatureConfigContext value={useSelector(selectFeatureConfig)}>
      <MetaInfoContext value={useSelector(selectMetaInfo)}>
        <MealsMetaInfoContext value={useSelector(selectMealsMetaInfo)}>
          <PhoneWindow>{Platform.OS === 'android' ? <AndroidFrame>{content}</AndroidFrame> : content}</PhoneWindow>
        </MealsMetaInfoContext>
      </MetaInfoContext>
    </FeatureConfigContext>
  );
}

const styles = StyleSheet.create({
  androidFrame: { flex: 1, backgroundColor: baseStyleGuide.primaryColor },
  window: { overflow: 'hidden' },
  stretched: { flex: 1 },
  page: { flex: 1, width: '100%' },
});
