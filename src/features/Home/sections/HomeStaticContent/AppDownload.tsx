/*
 * Offers the mobile app through one badge per store. AppDownload puts a line of text beside
 * StoreBadges, which can also be used alone because it brings no Section. A press on a Badge
 * reports the download click and opens the store address kept in homeMessages.
 */
import { StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import type { IconComponent } from '#/icons/CreateIcon';
import { baseStyleGuide } from '#/utils/styleGuide';
import { updateDigitalDataWithParamsUtilFunction } from '../../model/clickAnalytics';
import { homeMessages } from '../../model/texts';
import { AppStorePicture, PlayStorePicture } from '../pictures/socialPictures';
import { Section } from '../Section';

type BadgeProps = { store: string; platform: 'ios' | 'android'; Picture: IconComponent };

/**
 * The platform does two jobs: it picks the address from downloadLinks and it is the value sent to
 * the tracker. The Android badge, for example, opens downloadLinks.android and reports pgMblApp as
 * 'android', so renaming a platform touches both the messages and the reports.
 */
function Badge({ store, platform, Picture }: BadgeProps) {
  const track = () =>
    updateDigitalDataWithParamsUtilFunction({ adobeEvent: 'Mobile_App_Download', data: { pgMblApp: platform } });
  return (
    <Link to={homeMessages.downloadLinks[platform]} external onClickHandler={track} style={styles.badge}>
      <Picture width={16} height={16} />
      <Text style={styles.store}>{store}</Text>
    </Link>
  );
}

export const StoreBadges = () => (
  <View style={styles.badges}>
    <Badge store="App Store" platform="ios" Picture={AppStorePicture} />
    <Badge store="Google Play" platform="android" Picture={PlayStorePicture} />
  </View>
);

export const AppDownload = () => (
  <Section>
    <View style={styles.row}>
      <Text style={styles.text}>
        {'Download our\n'}
        <Text style={styles.strong}>mobile app</Text>
      </Text>
      <StoreBadges />
    </View>
  </Section>
);

/**
 * The row may wrap, so on a narrow screen the badges drop below the text instead of being
 * squeezed.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  text: { fontSize: baseStyleGuide.pseudoMediumFontSize },
  strong: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  badges: { flexDirection: 'row', gap: 5 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 31,
    paddingHorizontal: 8,
    borderRadius: 5,
    backgroundColor: baseStyleGuide.black,
  },
  store: {
    color: baseStyleGuide.white,
    fontSize: baseStyleGuide.smallFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
  },
});
