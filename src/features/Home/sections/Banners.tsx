import { useContext, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { Strip } from '#/components/Strip';
import type { AppState } from '#/features/App/model/appState';
import { Banner } from '#/shared/Banner';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { useOnOpening } from '#/utils/useOnOpening';
import { fetchBanners } from '../model/actions';
import { selectAreBannersLoading, selectBanners } from '../model/selectors';
import { Section } from './Section';

/** The app's start has asked for the first ones. */
let areFirst = true;

/** A phone keeps the app for days: each visit brings the offers of its day. */
function useOffersOfDay() {
  const store = useStore<AppState>();
  useOnOpening(() => {
    const state = store.getState();
    const areThere = areFirst && selectBanners(state).length > 0;
    areFirst = false;
    if (!areThere && !selectAreBannersLoading(state)) store.dispatch(fetchBanners());
  });
}

/** A strip of offers; an empty one keeps its place until they are there. The desktop layout has none. */
export function Banners() {
  const banners = useSelector(selectBanners);
  const isLoading = useSelector(selectAreBannersLoading);
  const { isDesktop } = useContext(ScreenDimsContext);
  const [isFirstThere, setIsFirstThere] = useState(false);
  const showOthers = () => setIsFirstThere(true);
  useOffersOfDay();

  if (isDesktop || (!banners.length && !isLoading)) return null;
  return (
    <Section>
      <Strip>
        {banners.map((banner, index) => (
          <Banner
            key={banner.uri}
            banner={banner}
            label={`Offer ${index + 1}`}
            // On a slow line the first one comes much sooner alone than beside the others.
            isPictureLate={index > 0 && !isFirstThere}
            onPicture={showOthers}
          />
        ))}
        {banners.length === 0 && <Banner />}
      </Strip>
    </Section>
  );
}
