import type { ReactNode } from 'react';
import { type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import logo from '#images/airline-logos/velora.png';

type Props = {
  picture: ImageSourcePropType;
  pictureStyle: StyleProp<ImageStyle>;
  heading: string;
  children: ReactNode;
  testID: string;
};

/** A page that stands in for the whole app: a picture, what has happened, and the airline's logo at the foot. */
export const BlockingPage = ({ picture, pictureStyle, heading, children, testID }: Props) => (
  <SafeAreaView edges={['bottom']} role="main" style={styles.page} testID={testID}>
    <View style={styles.content}>
      <Image source={picture} style={pictureStyle} resizeMode="contain" />
      <Text role="heading" aria-level={1} style={[baseStyleSheet.mediumBlackSemiBoldFonts, styles.heading]}>
        {heading}
      </Text>
      {children}
    </View>
    <Image source={logo} style={styles.logo} resizeMode="contain" alt="Velora" />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: baseStyleGuide.white },
  content: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 30 },
  heading: { marginTop: 20, marginBottom: 8, textAlign: 'center' },
  logo: { width: 73, height: 20, marginBottom: 30 },
});
