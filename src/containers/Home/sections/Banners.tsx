import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Image } from '#/components/Image';
import { Link } from '#/components/Link';
import { ScreenDimsContext } from '#/utils/appContexts';
import { MOBILE_MAX_WIDTH } from '#/utils/siteUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { fetchBanners } from '../model/actions';
import { getAirlineBanners, getLoadingBanners } from '../model/selectors';
import { Section, Strip } from './Section';

const selectBanners = getAirlineBanners();
const selectIsLoading = getLoadingBanners();

/** A strip of offers; an empty one keeps its place until they are there. The desktop layout has none. */
export function Banners() {
  const dispatch = useDispatch();
  const banners = useSelector(selectBanners);
  const isLoading = useSelector(selectIsLoading);
  const { isDesktop, width } = useContext(ScreenDimsContext);
  const style = [styles.banner, { width: 0.8 * Math.min(width, MOBILE_MAX_WIDTH) }];

  useEffect(() => {
    dispatch(fetchBanners());
  }, []);

  if (!banners.length && (isDesktop || !isLoading)) return null;
  return (
    <Section>
      <Strip>
        {banners.map(({ uri, link, external }, index) => (
          <Link key={uri} to={link} external={external} aria-label={`Offer ${index + 1}`} style={style}>
            <Image source={{ uri }} style={styles.picture} />
          </Link>
        ))}
        {banners.length === 0 && <View style={style} />}
      </Strip>
    </Section>
  );
}

const styles = StyleSheet.create({
  banner: {
    aspectRatio: 16 / 9,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: baseStyleGuide.borderColor,
    backgroundColor: baseStyleGuide.wildSandApproxColor,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
});
