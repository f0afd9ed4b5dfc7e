import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { TarlaClubIconChevron } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

/** Of the loyalty club: its emblem and its name, which may take another colour on a card. */
export const ClubLogo = ({ color = baseStyleGuide.primaryColor }: { color?: string }) => (
  <View role="img" aria-label="TarlaClub" style={styles.logo}>
    <TarlaClubIconChevron width={32} height={29} viewBox="0 0 20 18" />
    <Text style={[styles.name, { color }]}>TarlaClub</Text>
  </View>
);

const styles = StyleSheet.create({
  logo: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { fontSize: baseStyleGuide.largeFontSize, fontWeight: baseStyleGuide.boldFontWeight },
});
