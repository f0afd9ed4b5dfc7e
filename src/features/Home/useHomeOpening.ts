import { useContext, useEffect } from 'react';
import { Platform } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useLocation } from 'react-router';
import { fetchNearestAirport, fetchStations } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { selectIsGuest, selectStations } from '#/features/App/model/selectors';
import { navigation } from '#/platform/navigation';
import { currentPosition } from '#/platform/position';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { MetaInfoContext } from '#/utils/appContexts';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { searchParamsUtils } from '#/utils/searchParamsUtils';
import { useOnChange } from '#/utils/useOnChange';
import { useOnOpening } from '#/utils/useOnOpening';

const PAGE_LOAD = 'Virtual_Global_Page_Load';
const DESKTOP_TRACKING_DELAY = 8000;

/** Lets the search begin at the nearest airport. It is found once: whoever comes back may have chosen another. */
function useNearestAirport() {
  const store = useStore<AppState>();
  const { localStorageExpireTime: expires } = useContext(MetaInfoContext);

  useOnOpening(() => {
    if (store.getState().app.nearestAirports.stationCode) return;
    currentPosition().then(
      ({ latitude, longitude }) =>
        void store.dispatch(fetchNearestAirport({ coords: { latitude, longitude }, expires })),
      () => undefined,
    );
  });
}

/** Left in the address, they would come back with a reload, whatever was chosen since. */
function forgetNamedStations() {
  const { state, ...location } = navigation.location();
  const entries = location.search.slice(1).split('&');
  const others = entries.filter((entry) => !/^(origin|destination|currency)=/.test(entry));
  if (others.length < entries.length) navigation.replace({ ...location, search: others.join('&') }, state);
}

/** Android has them since the app's start. The address may name the stations to begin with. */
function useStations() {
  const store = useStore<AppState>();
  const dispatch = useDispatch();
  const { search } = useLocation();
  const areLoaded = useSelector(selectStations).length > 0;

  useOnOpening(() => {
    if (Platform.OS === 'android' || store.getState().app.stations.length) return;
    dispatch(fetchStations(search ? { searchParams: searchParamsUtils.parseURL(search) } : {}));
  });
  useEffect(() => {
    if (areLoaded) forgetNamedStations();
  }, [areLoaded]);
}

function trackPageLoad() {
  trackAdobeEvent.updateDigitalData({ pgPgInfoPageName: 'Home', pgCtgryPrimaryCategory: 'Home' });
  trackAdobeEvent.trackEvent(PAGE_LOAD);
}

function usePageLoadTracking() {
  const isGuest = useSelector(selectIsGuest);
  const { isDesktop } = useContext(ScreenDimsContext);
  const { hash } = useLocation();

  useOnChange([isGuest], () => {
    if (isGuest && !isDesktop && !hash) trackPageLoad();
  });

  useOnOpening(() => {
    if (!isDesktop) return;
    globalThis.adobeDataLayer ??= [];
    globalThis.adobeDataLayer.push({
      event: PAGE_LOAD,
      page: { name: 'Home', primaryCategory: 'Home', platform: 'web' },
    });
    setTimeout(trackPageLoad, DESKTOP_TRACKING_DELAY);
  });
}

declare global {
  /** The page's list for the tag tracker; it may load later than the page. */
  var adobeDataLayer: object[] | undefined;
}

/** What the flight search does whenever the traveller comes to the home screen, but not after its sub-screens. */
export function useHomeOpening() {
  useNearestAirport();
  useStations();
  usePageLoadTracking();
}
