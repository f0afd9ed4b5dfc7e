/*
 * Shows a notice with a fixed heading, a greeting that the caller may replace, and a message taken
 * from the app's meta info. It keeps no state of its own, so what it says changes only with its
 * prop or the context.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { AlertIcon } from '#/icons';
import { MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';

/** Stands in for a form while the club's services are off. */
export function ClubClosed({ salutation = 'Dear member,' }: { salutation?: string }) {
  // The message is joined with `||` below, so an empty one counts as missing and the notice then
  // reads "Server maintenance!".
  const { tarlaClubAPIAlertMessage } = useContext(MetaInfoContext);
  return (
    <View style={styles.notice}>
      <View style={styles.headline}>
        <AlertIcon width={19} height={20} viewBox="0 0 15 16" />
        <Text role="heading" aria-level={2} style={styles.title}>
          SYSTEM UPDATE ALERT
        </Text>
      </View>
      <Text style={styles.text}>{salutation}</Text>
      <Text style={styles.text}>{tarlaClubAPIAlertMessage || 'Server maintenance!'}</Text>
      <Text style={styles.text}>We regret any inconvenience this may cause.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: 16 },
  headline: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  text: { fontSize: 14, lineHeight: 20 },
});
