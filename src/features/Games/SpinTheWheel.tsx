import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fetchAllOffers, fetchTodaysOfferCount } from '#/api/game';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { LoaderIOS } from '#/shared/Loader';
import type { GameFlow, GameOffer } from '#/types/game';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useOnOpening } from '#/utils/useOnOpening';
import { GameTitle } from './GameTitle';
import { GAME_ID } from './play';
import { Wheel } from './Wheel';
import type { DrawResult, OffersCount } from './weightedRandom';

type Props = { flow: GameFlow; onWinGame: (draw: DrawResult) => void };

export function SpinTheWheel({ flow, onWinGame }: Props) {
  const [offers, setOffers] = useState<readonly GameOffer[]>();
  const [offersCount, setOffersCount] = useState<OffersCount>();
  const [hasFailed, setHasFailed] = useState(false);

  const load = () => {
    const request = { gameId: GAME_ID, flow };
    setHasFailed(false);
    Promise.all([
      fetchAllOffers(request).then(({ data }) => setOffers(data)),
      fetchTodaysOfferCount(request).then(({ data }) =>
        setOffersCount(Object.fromEntries(data.map(({ _id, count }) => [_id, count]))),
      ),
    ]).catch(() => setHasFailed(true));
  };
  useOnOpening(load);

  return (
    <div className="game-rays">
      <GameTitle text="Spin to Win" />
      <Text style={styles.subtitle}>exciting prize</Text>
      {offers && <Wheel items={offers} offersCount={offersCount} onSelectItem={onWinGame} />}
      {hasFailed && (
        <View role="alert" style={styles.failure}>
          <Text style={styles.failureText}>We could not load today’s prizes.</Text>
          <CButton actionText="Try Again" onPress={load} />
        </View>
      )}
      {!hasFailed && !(offers && offersCount) && <LoaderIOS />}
    </div>
  );
}

const styles = StyleSheet.create({
  subtitle: { marginBottom: 16, color: baseStyleGuide.doveGrayApproxColor, fontSize: baseStyleGuide.mediumFontSize },
  failure: { gap: 16, marginTop: 24, alignItems: 'center' },
  failureText: { fontSize: baseStyleGuide.pseudoMediumFontSize, textAlign: 'center' },
});
