/*
 * Shows the advertisement set in the meta info, as a link or as a plain picture.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { Image } from '#/components/Image';
import { Link } from '#/components/Link';
import { MetaInfoContext } from '#/utils/appContexts';

/** The offer that the airline shows beside the passes, if it has one. */
export function AdvertisementBanner() {
  // The empty object lets the fields be read when no banner is configured.
  const { bannerImage, redirect, redirectionUrl } =
    useContext(MetaInfoContext).boardingPassPage?.advertisementBanner ?? {};
  if (!bannerImage) return null;
  const picture = <Image source={{ uri: bannerImage }} resizeMode="contain" style={styles.picture} />;
  // The picture becomes a link only when `redirect` is set and there is an address to go to.
  if (!redirect || !redirectionUrl) return picture;
  return (
    <Link external to={redirectionUrl} aria-label="Offer">
      {picture}
    </Link>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: 135 } });
