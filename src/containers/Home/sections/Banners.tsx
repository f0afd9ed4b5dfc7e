import { useContext, useEffect } from 'react';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Image } from '#/components/Image';
import { Link } from '#/components/Link';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { fetchBanners } from '../model/actions';
import { getAirlineBanners, getLoadingBanners } from '../model/selectors';

const selectBanners = getAirlineBanners();
const selectIsLoading = getLoadingBanners();

/** A strip of offers; it keeps its place until they are there. In the desktop layout the backend sends others. */
export function Banners() {
  const dispatch = useDispatch();
  const banners = useSelector(selectBanners);
  const isLoading = useSelector(selectIsLoading);
  const { isDesktop } = useContext(ScreenDimsContext);

  useEffect(() => {
    dispatch(fetchBanners());
  }, [dispatch]);

  if (!banners.length && (isDesktop || !isLoading)) return null;
  return (
    <View style={styles.section}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {banners.map(({ uri, link, external }, index) => (
          <Link key={uri} to={link} external={external} aria-label={`Offer ${index + 1}`} style={styles.banner}>
            <Image source={{ uri }} style={styles.picture} />
          </Link>
        ))}
      </ScrollView>
    </View>
  );
}

const width = 0.8 * Math.min(Dimensions.get('window').width, 768);
const height = width * 0.5625;

const styles = StyleSheet.create({
  section: {
    marginBottom: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: baseStyleGuide.borderColor,
    backgroundColor: baseStyleGuide.white,
  },
  strip: { gap: 10, minHeight: height + 32, padding: 16 },
  banner: {
    width,
    height,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: baseStyleGuide.borderColor,
    backgroundColor: baseStyleGuide.wildSandApproxColor,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%', borderRadius: 5 },
});
