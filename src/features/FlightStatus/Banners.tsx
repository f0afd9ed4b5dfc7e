import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Centred } from '#/components/Centred';
import { Strip } from '#/components/Strip';
import { Banner } from '#/shared/Banner';
import { baseStyleGuide } from '#/utils/styleGuide';
import { fetchBanners } from './model/actions';
import { selectFlightStatus } from './model/selectors';

/** The offers of the home screen, side by side. */
export function Banners() {
  const dispatch = useDispatch();
  const { banners } = useSelector(selectFlightStatus);

  useEffect(() => {
    dispatch(fetchBanners());
  }, []);

  if (banners.length === 0) return null;
  return (
    <Centred style={styles.offers}>
      <Strip>
        {banners.map((banner, index) => (
          <Banner key={banner.uri} banner={banner} label={`Offer ${index + 1}`} />
        ))}
      </Strip>
    </Centred>
  );
}

const styles = StyleSheet.create({ offers: { padding: baseStyleGuide.defaultPadding } });
