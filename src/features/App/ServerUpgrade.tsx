/*
 * Draws a scrolling page from the banner and texts in `systemUpgradeData`, followed by a fixed
 * grid of services and a closing line. The banner and the texts may be missing and are then left
 * out, while the logo, the tiles and the closing line stay. Icons come from the image host and
 * appear once they have loaded. Sizes depend on the window as it was when the module was first
 * loaded.
 */
import { useState } from 'react';
import { Animated, Dimensions, type ImageSourcePropType, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { useGlide } from '#/components/useGlide';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { whiteLogo } from '#/platform/whiteLogo';
import type { MetaInfo } from '#/types/config';
import { safeArea } from '#/utils/safeArea';
import { settings } from '#/utils/settings';
import { siteUtils } from '#/utils/siteUtils';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * The tiles appear in this order. A title is also the React key of its tile, so it must be unique,
 * and an icon must match a file name in the `ServerUpgrade` folder of the image host.
 */
const services: readonly (readonly [title: string, icon: string])[] = [
  ['Book Flight', 'book-flight-new.png'],
  ['Flight Status', 'flight-status-new.png'],
  ['View/Modify Booking', 'view-booking-new.png'],
  ['GST Invoice', 'gst-invoice-new.png'],
  ['TarlaClub', 'tarlaclub-new.png'],
  ['Travel Agent Login', 'travel-agent-login-new.png'],
  ['Group Booking', 'group-booking-new.png'],
  ['SME Traveller', 'sme-traveller-new.png'],
  ['Web/ Kiosk/ Mobile check-in self-baggage', 'web-check-in-new.png'],
  ['Self-Baggage Drop', 'self-baggage-new.png'],
];

/**
 * A string is taken as the address of an image and wrapped for `source`; other values already are
 * image sources and pass through.
 */
const sourceOf = (banner: string | ImageSourcePropType): ImageSourcePropType =>
  typeof banner === 'string' ? { uri: banner } : banner;

function ServiceTile({ title, icon }: { title: string; icon: string }) {
  const [isLoaded, setLoaded] = useState(false);
  // The target stays 0 until `onLoad` fires, so an icon that fails to load leaves its space empty,
  // without even the grey circle, and the title below keeps its place.
  const opacity = useGlide(isLoaded ? 1 : 0, 300, Platform.OS !== 'web');
  return (
    <View style={styles.tile}>
      <Animated.Image
        source={{ uri: `${settings.imageHostUrl}/ServerUpgrade/${icon}` }}
        onLoad={() => setLoaded(true)}
        style={[styles.tileIcon, { opacity }]}
      />
      <Text style={styles.tileTitle}>{title}</Text>
    </View>
  );
}

export function ServerUpgrade({ metaInfo }: { metaInfo: MetaInfo }) {
  // The fallback to an empty object lets the page open when the settings carry no upgrade data.
  const { banner, pageContent1, pageContent2, pageContent3, pageContent4 } = metaInfo.systemUpgradeData ?? {};
  // Empty and missing texts go, so 'A', '' and 'C' give two paragraphs. What is left serves as
  // React key too, so the texts have to differ.
  const paragraphs = [pageContent2, pageContent3, pageContent4].filter(Boolean);
  return (
    <SafeAreaView edges={['bottom']} role="main" style={styles.page} testID="server-upgrade">
      {safeArea.renderSafeAreaView(baseStyleGuide.redBackground, baseStyleGuide.redBackground)}
      <ScrollView tabIndex={0}>
        <View style={styles.logoBand}>
          <Image source={whiteLogo} style={styles.logo} resizeMode="contain" alt="Velora" />
        </View>
        {banner && <Image source={sourceOf(banner)} style={styles.banner} resizeMode="cover" />}
        {pageContent1 && (
          <Text role="heading" aria-level={1} style={styles.headline}>
            {pageContent1}
          </Text>
        )}
        <View style={styles.content}>
          {paragraphs.map((paragraph) => (
            <Text key={paragraph} style={styles.paragraph}>
              {paragraph}
            </Text>
          ))}
          <View style={styles.tiles}>
            {services.map(([title, icon]) => (
              <ServiceTile key={title} title={title} icon={icon} />
            ))}
          </View>
        </View>
        <Text style={styles.closing}>We appreciate your cooperation and regret any inconvenience this may cause.</Text>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Read once, so turning the device or resizing the window later doesn't change the sizes. It must
 * stand above `styles`, which uses it while the module loads.
 */
const isDesktop = siteUtils.isDesktopDims(Dimensions.get('window'));

/**
 * At full width the content is 1140 - 2 × 16 = 1108 wide, and five desktop tiles need 5 × 210 + 4
 * × 12 = 1098, so ten tiles fill two rows.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: baseStyleGuide.white },
  logoBand: { alignItems: 'center', paddingVertical: 12, backgroundColor: baseStyleGuide.redBackground },
  logo: { width: 150, height: 60 },
  banner: { width: '100%', height: isDesktop ? 500 : 220 },
  content: { width: '100%', maxWidth: 1140, alignSelf: 'center', padding: 16, gap: 16 },
  headline: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 600,
    padding: 16,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    fontSize: isDesktop ? 40 : 28,
    fontWeight: 'bold',
    textAlign: 'center',
    color: '#fe0000',
    backgroundColor: '#ffcf06',
  },
  paragraph: { fontSize: 16, lineHeight: 24, textAlign: 'justify' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  tile: {
    width: isDesktop ? 210 : 110,
    height: 150,
    padding: 8,
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#ccc',
  },
  tileIcon: { width: 60, height: 60, borderRadius: 30, backgroundColor: baseStyleGuide.wildSandApproxColor },
  tileTitle: { fontSize: 14, fontWeight: '400', textAlign: 'center' },
  closing: {
    padding: 16,
    textAlign: 'center',
    ...(isDesktop && { fontSize: 18, color: baseStyleGuide.white, backgroundColor: '#de2823' }),
  },
});
