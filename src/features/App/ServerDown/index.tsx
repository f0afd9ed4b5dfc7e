/*
 * Draws a full-page notice for server trouble by passing a fixed picture, heading and text to
 * `BlockingPage`; it takes no props and holds no state, and the picture's 83 by 75 size is set in
 * the styles below.
 */
import { StyleSheet } from 'react-native';
import { Text } from '#/components/Text';
import { baseStyleSheet } from '#/utils/styleGuide';
import { BlockingPage } from '../BlockingPage';
import picture from './images/server-down.png';

export const ServerDown = () => (
  <BlockingPage picture={picture} pictureStyle={styles.picture} heading="Something went wrong" testID="server-down">
    <Text style={[baseStyleSheet.smallHalfOpaqueBlackNormalFonts, styles.description]}>
      We are currently experiencing some technical issue at our servers. Please try again after sometime.
    </Text>
  </BlockingPage>
);

const styles = StyleSheet.create({
  picture: { width: 83, height: 75 },
  description: { maxWidth: 360, textAlign: 'center' },
});
