import { type RefObject, Suspense, useContext, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { acrossWindow } from '#/components/Centred';
import { ErrorBoundaries } from '#/components/ErrorBoundaries';
import { lazyPart } from '#/components/lazyScreen';
import { selectIsLoggedIn } from '#/features/App/model/selectors';
import { whenIdle } from '#/platform/whenIdle';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { useBeforeDrawing } from '#/utils/useOnChange';
import { useOnOpening } from '#/utils/useOnOpening';
import { selectIsWaiting } from '../model/selectors';
import { SearchCard } from '../SearchCard';
import { AirlineServices } from './AirlineServices';
import { Banners } from './Banners';
import { RecentSearches } from './RecentSearches';
import { UnfinishedPayment } from './UnfinishedPayment';

const LowerSections = lazyPart(() => import('./LowerSections'));
const UpComingTrips = lazyPart(() => import('./UpComingTrips'));

/** Phones have them under "Manage Bookings". */
function MemberTrips() {
  const { isDesktop } = useContext(ScreenDimsContext);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  if (!isDesktop || !isLoggedIn) return null;
  return (
    <Suspense>
      <UpComingTrips />
    </Suspense>
  );
}

/** Once nothing has been loaded for this long, the sections in sight are complete. */
const QUIET = 100;

let isFirstView = true;

/** Loads the lower sections after those in sight. On later visits they show at once. */
function useLowerSections() {
  const [isShown, setIsShown] = useState(!isFirstView);
  useOnOpening(() => {
    if (isShown) return;
    whenIdle(() => {
      isFirstView = false;
      setIsShown(true);
    }, QUIET);
  });
  return isShown;
}

/** Each sub-screen takes the sections away; afterwards the traveller goes on where the tap was. */
export function Sections({ scrollOffset }: { scrollOffset: RefObject<number> }) {
  const column = useRef<ScrollView>(null);
  const isBlurred = useLasting(useSelector(selectIsWaiting));
  const hasLowerSections = useLowerSections();

  useBeforeDrawing([], () => {
    // Scrolling makes the browser lay out the page once more.
    if (scrollOffset.current > 0) column.current?.scrollTo({ y: scrollOffset.current, animated: false });
  });

  return (
    <ScrollView
      ref={column}
      role="main"
      onScroll={({ nativeEvent }) => {
        // The last event may come when a sub-screen has already taken the column away.
        if (column.current) scrollOffset.current = nativeEvent.contentOffset.y;
      }}
      scrollEventThrottle={100}
      keyboardShouldPersistTaps="handled"
      style={styles.column}
      contentContainerStyle={[acrossWindow, isBlurred && styles.blurred]}
    >
      <ErrorBoundaries>
        <UnfinishedPayment />
      </ErrorBoundaries>
      <SearchCard />
      <ErrorBoundaries>
        <AirlineServices />
        <MemberTrips />
        <RecentSearches />
        <Banners />
        {hasLowerSections && (
          <Suspense>
            <LowerSections scrollToTop={() => column.current?.scrollTo({ y: 0 })} />
          </Suspense>
        )}
      </ErrorBoundaries>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, backgroundColor: baseStyleGuide.appBackgroundColor },
  blurred: Platform.select({ web: { filter: 'blur(3px)' }, default: {} }),
});
