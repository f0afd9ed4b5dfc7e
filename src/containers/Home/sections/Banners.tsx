import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Banner } from '#/AppComponents/Banner';
import { ScreenDimsContext } from '#/utils/appContexts';
import { fetchBanners } from '../model/actions';
import { selectAreBannersLoading, selectBanners } from '../model/selectors';
import { Section, Strip } from './Section';

/** A strip of offers; an empty one keeps its place until they are there. The desktop layout has none. */
export function Banners() {
  const dispatch = useDispatch();
  const banners = useSelector(selectBanners);
  const isLoading = useSelector(selectAreBannersLoading);
  const { isDesktop } = useContext(ScreenDimsContext);

  useEffect(() => {
    dispatch(fetchBanners());
  }, []);

  if (!banners.length && (isDesktop || !isLoading)) return null;
  return (
    <Section>
      <Strip>
        {banners.map((banner, index) => (
          <Banner key={banner.uri} banner={banner} label={`Offer ${index + 1}`} />
        ))}
        {banners.length === 0 && <Banner />}
      </Strip>
    </Section>
  );
}
