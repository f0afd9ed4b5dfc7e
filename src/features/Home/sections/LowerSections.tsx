/*
 * Stacks the lower sections of the home screen inside one error boundary and ends with a footer
 * suited to the device: SiteFooter on a desktop browser, HomeStaticContent elsewhere.
 */
import { Suspense, useContext } from 'react';
import { Platform } from 'react-native';
import { ErrorBoundaries } from '#/components/ErrorBoundaries';
import { lazyPart } from '#/components/lazyScreen';
import { NewScreen } from '#/shared/NewScreen';
import { FeatureConfigContext } from '#/utils/appContexts';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { CharterHomeSec } from './CharterHomeSec';
import { DealsPromotions } from './DealsPromotions';
import { HomeStaticContent } from './HomeStaticContent';
import { ImportantLinks } from './ImportantLinks';
import { PlanTravel } from './PlanTravel';
import { TarlaClubSec } from './TarlaClubSec';
import { VlAddons } from './VlAddons';

/**
 * Created once at module level: made during render, it would be a new component each time and the
 * footer would be mounted afresh. Its Suspense has no fallback, so the place stays empty while it
 * loads.
 */
const SiteFooter = lazyPart(() => import('./SiteFooter'));

/** What a traveller meets further down; it loads after the first view. */
export default function LowerSections({ scrollToTop }: { scrollToTop: () => void }) {
  // The game shows unless the flag is set, so a configuration without the flag leaves it on.
  const { disableSpinWheelGame } = useContext(FeatureConfigContext);
  const { isDesktop } = useContext(ScreenDimsContext);
  return (
    <ErrorBoundaries>
      <ImportantLinks />
      {!disableSpinWheelGame && <NewScreen flow="booking" />}
      <DealsPromotions />
      <VlAddons />
      <PlanTravel />
      <TarlaClubSec />
      <CharterHomeSec />
      {isDesktop && Platform.OS === 'web' ? (
        <Suspense>
          <SiteFooter refresh={scrollToTop} />
        </Suspense>
      ) : (
        <HomeStaticContent />
      )}
    </ErrorBoundaries>
  );
}
