import { Suspense, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Route, Routes, useLocation } from 'react-router';
import { CButton } from '#/components/CButton';
import { WidePage } from '#/components/Centred';
import { KeptPage } from '#/components/KeptPage';
import { preloadWhenIdle } from '#/components/lazyScreen';
import { Text } from '#/components/Text';
import { navigation } from '#/platform/navigation';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import { MetaInfoContext } from '#/utils/appContexts';
import { isChangingFlights } from '#/utils/booking/shownBooking';
import { tripDetailsOf } from '#/utils/bookingPageQuery';
import { EMPTY } from '#/utils/empty';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { useOnChange } from '#/utils/useOnChange';
import { useOnOpening } from '#/utils/useOnOpening';
import { useShownBooking } from '#/utils/useShownBooking';
import { useAddons, useAddonsFlow } from './AddonsContext';
import { FareNotes } from './FareNotes';
import { AddonsFooter } from './Footer';
import { fetchCurrentBooking, resetState, setTravelInsuranceMeta } from './model/actions';
import { backTarget } from './model/backTarget';
import { isLoaded, selectAddons } from './model/selectors';
import { addonRoutes, findAddonRoute, list } from './routes';
import { TripStrip } from './TripStrip';
import { useOpenedCard } from './useAddonScreens';
import { useKeptChoices } from './useKeptChoices';
import { usePageLoadEvent } from './usePageLoadEvent';

function MissingAddons({ retry }: { retry: () => void }) {
  return (
    <View style={styles.notice}>
      <Text style={styles.noticeText}>Your booking could not be loaded. It is safe with us.</Text>
      <CButton actionText="Load Again" onPress={retry} />
    </View>
  );
}

/** A step back may lead here after the change of flights was booked or given up: the trip has a page of its own. */
function useModificationGuard() {
  const { currentBooking } = useAddons();
  const { flow } = useAddonsFlow();
  const isMisplaced = flow === 'modificationFlow' && !isChangingFlights(currentBooking);

  useOnChange([isMisplaced], () => {
    if (isMisplaced) navigation.replace(tripDetailsOf(currentBooking));
  });
}

function LoadedAddons({ currentPath }: { currentPath: string }) {
  usePageLoadEvent('Add-ons Page');
  useModificationGuard();
  useOpenedCard();
  useKeptChoices();
  useEffect(() => preloadWhenIdle(addonRoutes.map(({ Screen }) => Screen)), []);
  return (
    <>
      <TripStrip />
      <View style={styles.screen}>
        <Suspense fallback={<Loader />}>
          <KeptPage isHidden={currentPath !== ''}>
            <list.Screen />
          </KeptPage>
          <Routes>
            {addonRoutes.map(({ path, Screen }) => (
              <Route key={path} path={`${path}/*`} element={<Screen />} />
            ))}
            <Route path="*" element={null} />
          </Routes>
        </Suspense>
      </View>
      {/* Each screen has a button of its own: one that was pressed gives up the focus to the next title. */}
      <AddonsFooter key={currentPath} />
      <FareNotes />
    </>
  );
}

/** One page for the list of add-ons and the screens that it leads to: what is chosen lasts as long as it is open. */
export function AddonsPage() {
  const dispatch = useDispatch();
  const metaInfo = useContext(MetaInfoContext);
  const addonsFlow = useAddonsFlow();
  const { flow, checkinJourneys, listPath } = addonsFlow;
  const addons = useSelector(selectAddons);
  const { loading, currentBooking } = addons;
  const { pathname, state } = useLocation();
  const [redirectTo] = useState<string | undefined>(state?.redirectTo);
  const { path, title, backTestID } = findAddonRoute(listPath, pathname);
  const isBusy = loading.booking || loading.addons;
  const hasBooking = isLoaded(addons);

  // Before the first offers arrive, every add-on would seem to be sold out. Later loads only cover the page.
  const [isOpened, setOpened] = useState(false);
  if (hasBooking && !isBusy && !isOpened) setOpened(true);

  useShownBooking(currentBooking);
  const load = () => dispatch(fetchCurrentBooking({ flow, checkinJourneys, metaInfo }));
  const { travelInsurance = EMPTY } = metaInfo;
  useEffect(() => void dispatch(setTravelInsuranceMeta(travelInsurance)), [travelInsurance]);
  useOnOpening(() => {
    load();
    return () => void dispatch(resetState());
  });

  return (
    <WidePage value>
      <Page
        title={title}
        goBack={() =>
          hasBooking
            ? navigation.backTo(backTarget(addons, addonsFlow, { listPath, path, redirectTo }))
            : navigation.goBack()
        }
        backButtonTestID={backTestID}
        style={styles.page}
      >
        {hasBooking && isOpened && <LoadedAddons currentPath={path} />}
        {!hasBooking && !isBusy && <MissingAddons retry={load} />}
        <Loader visible={useLasting(isBusy)} title="Updating your booking" />
      </Page>
    </WidePage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  screen: { flex: 1 },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  noticeText: { fontSize: baseStyleGuide.mediumFontSize, textAlign: 'center' },
});
