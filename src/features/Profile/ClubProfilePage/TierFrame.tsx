/*
 * Provides the coloured box of a membership card and the club's logo in a colour that goes with
 * it, both chosen by the tier passed in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarlaClubIconChevron } from '#/icons';
import type { ClubTier } from '#/utils/clubTiers';
import { gradient } from '#/utils/gradient';
import { ClubLogo } from '../ClubLogo';

/**
 * Looked up by `tier.id`, so a new tier needs an entry here as well.
 */
const logoColors = { classic: '#fff', silver: '#c30b12', gold: '#c30b12', platinum: '#ff6a5c' };

export const TierLogo = ({ tier }: { tier: ClubTier }) => <ClubLogo color={logoColors[tier.id]} />;

/** A card in the colours of a tier. */
export const TierFrame = ({ tier, children }: { tier: ClubTier; children: ReactNode }) => (
  <View style={[styles.card, gradient(...tier.colorsArray, 'to bottom right')]}>
    <View style={styles.mark}>
      <TarlaClubIconChevron width={180} height={162} viewBox="0 0 20 18" />
    </View>
    {children}
  </View>
);

/**
 * The large emblem is placed absolutely and so takes no part in the gaps; it reaches past the
 * corner, where `overflow` cuts it off.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 420,
    alignSelf: 'center',
    justifyContent: 'space-between',
    gap: 28,
    marginBottom: 20,
    padding: 20,
    borderRadius: 12,
    overflow: 'hidden',
  },
  mark: { position: 'absolute', right: -40, bottom: -50, opacity: 0.15 },
});
