/*
 * Fills a page with a centred icon and a notice that the feature is still to come. It takes no
 * props and holds no state.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { NoMatchIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Page } from './Page';

export const NoMatch = () => (
  <Page title="Coming Soon" backButtonTestID="notfound-back-btn">
    <View style={styles.message}>
      <NoMatchIcon width={60} height={60} viewBox="0 0 43 50" aspectRatio="xMidYMid meet" />
      <Text style={styles.title} numberOfLines={1}>
        You arrived early!
      </Text>
      <Text style={styles.description} numberOfLines={2}>
        We are working on this currently and should be done soon
      </Text>
    </View>
  </Page>
);

/**
 * The description takes 58% of the width but at least 220, so the minimum takes over where the
 * container is narrower than about 380.
 */
const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 20, fontSize: baseStyleGuide.extraLargeFontSize },
  description: { width: '58%', minWidth: 220, marginTop: 8, fontSize: 14, opacity: 0.5, textAlign: 'center' },
});
