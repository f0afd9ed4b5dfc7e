import { type ReactNode, Suspense } from 'react';
import { useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import { lazyPart } from '#/components/lazyScreen';
import { appVersion } from '#/platform/device';
import { SplashScreen } from '#/shared/SplashScreen';
import type { AppState } from './model/appState';
import { blockingScreen } from './model/rules/blockingScreen';

const BlockingScreens = lazyPart(() => import('./BlockingScreens'));

/** Shows the app once it may be used, and until then what it waits for. */
export function StartUpGate({ children }: { children: ReactNode }) {
  const { pathname } = useLocation();
  const screen = useSelector(({ app }: AppState) => blockingScreen(app, pathname, appVersion));
  /** Nothing but the session is missing, and the last request for it failed. */
  const isStuck = useSelector(({ app }: AppState) => app.error && !app.showSplashScreen);
  if (!screen) return children;
  if (screen === 'splash') return <SplashScreen note={isStuck ? 'We cannot reach Velora. Trying again…' : undefined} />;
  return (
    <Suspense fallback={<SplashScreen />}>
      <BlockingScreens screen={screen} />
    </Suspense>
  );
}
