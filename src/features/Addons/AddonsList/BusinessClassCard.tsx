/*
 * Shows a fixed heading, banner and note about business class; only the address of the banner
 * varies, with the base from `MetaInfoContext`. The banner has an empty `alt`, so screen readers
 * pass over it.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

/** What a business-class fare brings. */
export function BusinessClassCard() {
  const { assetsBaseUrl } = useContext(MetaInfoContext);
  return (
    <View style={styles.card}>
      <Text role="heading" aria-level={2} style={baseStyleSheet.regularBlackBoldFonts}>
        Your Business Class
      </Text>
      <Image
        source={{ uri: `${assetsBaseUrl}/Velora/Biz/TarlaBizBanner.png` }}
        resizeMode="contain"
        style={styles.banner}
        alt=""
      />
      <Text style={styles.note}>
        As a Business class passenger, you can choose from a variety of gourmet meals from the Business class on-board
        menu, along with beverages of your choice. In place of your complimentary meal, you can also pre-book a
        special/dietary meal of your choice on your travel.
      </Text>
    </View>
  );
}

/**
 * The ratio reserves the banner's height before the picture has loaded: 360 wide gives 135 high.
 * From a width of 640 on, the limit of 240 holds, and `contain` then shows the picture whole
 * instead of cropping it.
 */
const styles = StyleSheet.create({
  card: { gap: 16, padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  banner: { width: '100%', maxHeight: 240, aspectRatio: 8 / 3 },
  note: baseStyleSheet.smallHalfOpaqueBlackNormalFonts,
});
