import { Platform, StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { settings } from '#/utils/settings';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { BlockingPage } from '../BlockingPage';
import picture from './images/system-update.png';

type Props = {
  /** False forces the update: the prompt offers no way around it. */
  disableForceUpdate?: boolean;
  hideAppUpdate: () => void;
};

const storeLink = Platform.OS === 'ios' ? settings.appStoreUrl : settings.playStoreUrl;

export const AppUpdate = ({ disableForceUpdate, hideAppUpdate }: Props) => (
  <BlockingPage picture={picture} pictureStyle={styles.picture} heading="New Version Available" testID="app-update">
    <Text style={[baseStyleSheet.smallHalfOpaqueBlackNormalFonts, styles.description]}>
      Upgrade the app to the latest version for a better experience
    </Text>
    <View style={styles.buttons}>
      <Link to={storeLink} external style={[styles.button, styles.update]}>
        <Text style={styles.updateText}>UPDATE</Text>
      </Link>
      {disableForceUpdate && (
        <Touchable onPress={() => hideAppUpdate()} style={[styles.button, styles.later]} testID="app-update-later">
          <Text style={styles.laterText}>LATER</Text>
        </Touchable>
      )}
    </View>
  </BlockingPage>
);

const styles = StyleSheet.create({
  picture: { width: 75, height: 75 },
  description: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
  button: { paddingVertical: 10, paddingHorizontal: 24, borderRadius: 4 },
  update: { backgroundColor: baseStyleGuide.orangeTextColor },
  updateText: { fontSize: 14, fontWeight: '500', color: baseStyleGuide.white },
  later: { backgroundColor: '#f5f5f5' },
  laterText: { fontSize: 14, fontWeight: '500' },
});
