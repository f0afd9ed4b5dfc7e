import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useParams } from 'react-router';
import { CButton } from '#/components/CButton';
import { acrossWindow } from '#/components/Centred';
import { usePageTitle } from '#/platform/pageTitle';
import { LoaderIOS } from '#/shared/Loader';
import { GameUserDetails } from './GameUserDetails';
import { gameFlowOf } from './gameFlow';
import { checkPlayer, endGame, type GamePage, registration } from './play';
import { ResultPage } from './ResultPage';
import { SpinTheWheel } from './SpinTheWheel';
import { ThankYou } from './ThankYou';
import './game.css';

/** Until the wheel has come to rest and its outcome was seen. */
const SPIN_TIME = 2000;

/** A slow phone begins to turn the wheel some time after the press. */
const spun = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, SPIN_TIME)));

export default function Games() {
  const flow = gameFlowOf(useParams().flow);
  const [page, setPage] = useState(registration);
  const [isWaiting, setIsWaiting] = useState(false);
  usePageTitle('Spin to Win');

  const showPage = async (find: () => GamePage | Promise<GamePage>) => {
    if (isWaiting) return;
    setIsWaiting(true);
    setPage(await find());
    setIsWaiting(false);
  };

  const content = () => {
    switch (page.name) {
      case 'gameUserDetails':
        return <GameUserDetails typed={page.form} getCurrentGameUser={(form) => showPage(() => checkPlayer(form))} />;
      case 'spinTheWheel':
        return (
          <SpinTheWheel
            flow={flow}
            onWinGame={async ({ item }) => {
              const next = endGame(page.player, item);
              await spun();
              await showPage(() => next);
            }}
          />
        );
      case 'thankYou':
        return <ThankYou voucher={page.voucher} />;
      case 'tryLater': {
        const { heading, text, way } = page;
        return (
          <ResultPage heading={heading} text={text}>
            {way && <CButton actionText={way.label} onPress={() => showPage(way.take)} />}
          </ResultPage>
        );
      }
    }
  };

  return (
    <View role="main" aria-label="Spin to Win" style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[acrossWindow, styles.content]}>
        {content()}
      </ScrollView>
      {isWaiting && <LoaderIOS />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1 } });
