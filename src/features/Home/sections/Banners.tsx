import { useContext, useState } from 'react';
import { useSelector } from 'react-redux';
import { Strip } from '#/components/Strip';
import { Banner } from '#/shared/Banner';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { selectAreBannersLoading, selectBanners } from '../model/selectors';
import { Section } from './Section';

/** A strip of offers; an empty one keeps its place until they are there. The desktop layout has none. */
export function Banners() {
  const banners = useSelector(selectBanners);
  const isLoading = useSelector(selectAreBannersLoading);
  const { isDesktop } = useContext(ScreenDimsContext);
  const [isFirstThere, setIsFirstThere] = useState(false);
  const showOthers = () => setIsFirstThere(true);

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
