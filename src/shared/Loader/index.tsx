/*
 * Shows that something is in progress, in one of two ways. On iOS it is a veil laid over the
 * parent view; on other platforms it is a `CustomModal` with a still picture as its icon.
 */
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomModal } from '#/components/CustomModal';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import animatedPicture from './images/loader.gif';
import picture from './images/loaderAndroid.png';

/**
 * Leaving out `visible` shows the loader, since it defaults to true.
 */
type LoaderProps = { visible?: boolean; title?: string };

type LoaderIOSProps = { title?: string; customStyle?: StyleProp<ViewStyle> };

/** Covers its parent only. */
export const LoaderIOS = ({ title, customStyle }: LoaderIOSProps) => (
  <View style={[styles.veil, customStyle]} role="status">
    <View style={styles.disc}>
      <Image source={animatedPicture} style={styles.animatedPicture} alt="Loading" />
    </View>
    <Text style={baseStyleSheet.regularWhiteNormalFonts}>{title}</Text>
  </View>
);

/** No dialog on iOS, where it would keep others from showing. */
export function Loader({ visible = true, title = '' }: LoaderProps) {
  // While not visible this returns false, which React renders as nothing.
  if (Platform.OS === 'ios') return visible && <LoaderIOS title={title} />;
  return (
    <CustomModal
      visible={visible}
      isLoader
      title={title}
      icon={<Image source={picture} style={baseStyleSheet.loaderIcon} testID="app-loader" alt="Loading" />}
    />
  );
}

/**
 * The veil is positioned absolutely, so it takes no room in the layout, and its `zIndex` lifts it
 * above siblings that set none. The disc is a circle because its radius of 35 is half its side of
 * 70.
 */
const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    gap: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  disc: {
    width: 70,
    height: 70,
    borderRadius: 35,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: baseStyleGuide.white,
  },
  animatedPicture: { width: 50, height: 50 },
});
