import { StyleSheet } from 'react-native';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { BlockingPage } from '../BlockingPage';
import picture from './images/system-maintainence.png';

const veloraLink = settings.mobileWebSiteUrl;

export const AppBlock = () => (
  <BlockingPage
    picture={picture}
    pictureStyle={styles.picture}
    heading="App under Maintenance"
    testID="app-maintenance"
  >
    <Text style={styles.description}>
      {'We are upgrading our app systems. Please visit\n'}
      <LinkText to={veloraLink} external style={styles.link}>
        {veloraLink}
      </LinkText>
    </Text>
  </BlockingPage>
);

const styles = StyleSheet.create({
  picture: { width: '100%', maxWidth: 420, aspectRatio: 1.8 },
  /** Half opaque by its colour: opacity would fade the link too. */
  description: {
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5),
  },
  link: { fontWeight: 'bold', color: baseStyleGuide.sharonRoseApproxColor },
});
