import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '#/components/Image';
import { Link } from '#/components/Link';
import type { HomeBanner } from '#/types/home';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { MOBILE_MAX_WIDTH } from '#/utils/siteUtils';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  /** Without one, the banner keeps its place until it is there. */
  banner?: HomeBanner;
  label?: string;
  /** Its picture is asked for later. */
  isPictureLate?: boolean;
  /** Once the picture is there, or can't be had. */
  onPicture?: () => void;
};

/** One offer of a strip; a part of the next one stays in sight. */
export function Banner({ banner, label, isPictureLate = false, onPicture }: Props) {
  const { width } = useContext(ScreenDimsContext);
  const style = [styles.banner, { width: 0.8 * Math.min(width, MOBILE_MAX_WIDTH) }];
  if (!banner) return <View style={style} />;
  return (
    <Link to={banner.link} external={banner.external} aria-label={label} style={style}>
      {!isPictureLate && <Image source={{ uri: banner.uri }} onLoadEnd={onPicture} style={styles.picture} />}
    </Link>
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
