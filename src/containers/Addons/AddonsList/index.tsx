import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { PageContent } from '#/components/PageContent';
import { navigation } from '#/platform/navigation';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import type { EditedPlace } from '../AddonScreen/usePaxStrip';
import { useAddons, useAddonsRoad } from '../AddonsContext';
import { InsuranceCard } from '../InsuranceCard';
import { CARD_IDS, type CardId, isCardListed } from '../model/cards';
import type { Choice, ScreenCardId } from '../model/choices';
import { Card } from './Card';
import { ChoiceRows } from './ChoiceRows';
import { addonCards } from './cards';
import { NoOffers } from './NoOffers';
import { Priorities } from './Priorities';
import { TickRows } from './TickRows';

const toEdited = ({ segmentKey, legKey, passengerKey }: Choice): EditedPlace => ({
  data: { currentSegmentKey: segmentKey, currentLegKey: legKey, paxKey: passengerKey },
});

/** Opens the screen of a card, on the passenger and flight that are to be changed. */
function useCardScreens() {
  const dispatch = useDispatch();
  const { listPath } = useAddonsRoad();
  return (id: ScreenCardId, choice?: Choice) => {
    const { path, enter } = addonCards[id];
    if (enter) dispatch(enter(true));
    navigation.push(`${listPath}/${path}`, choice && toEdited(choice));
  };
}

/** Everything that can be added, a card each. */
export default function AddonsList() {
  const [unfolded, setUnfolded] = useState<readonly CardId[]>([]);
  const addons = useAddons();
  const road = useAddonsRoad();
  const features = useContext(FeatureConfigContext);
  const metaInfo = useContext(MetaInfoContext);
  const openScreen = useCardScreens();
  const hasOffers = Object.keys(addons.availableSSRs).length > 0;

  const toggle = (id: CardId) =>
    setUnfolded((current) => (current.includes(id) ? current.filter((other) => other !== id) : [...current, id]));

  const renderCard = (id: CardId) => {
    const frame = { id, isUnfolded: unfolded.includes(id) };
    switch (id) {
      case 'insuranceAddon':
        return <InsuranceCard key={id} />;
      case 'prevo':
      case 'blueRibbonBag':
      case 'assurance':
        return (
          <Card
            key={id}
            {...frame}
            card={addonCards[id]}
            onPress={() => toggle(id)}
            renderRows={(isClosed) => <TickRows type={id} isClosed={isClosed} />}
          >
            {id === 'prevo' && <Priorities />}
          </Card>
        );
      default:
        return (
          <Card
            key={id}
            {...frame}
            card={addonCards[id]}
            onPress={(isChosen) => (isChosen ? toggle(id) : openScreen(id))}
            renderRows={(isClosed) => (
              <ChoiceRows id={id} isClosed={isClosed} onEdit={(choice) => openScreen(id, choice)} />
            )}
          />
        );
    }
  };

  return (
    <PageContent contentContainerStyle={styles.list}>
      {!hasOffers && !addons.loading.addons && <NoOffers />}
      {CARD_IDS.filter((id) => isCardListed(addons, road, id, features, metaInfo)).map(renderCard)}
    </PageContent>
  );
}

const styles = StyleSheet.create({ list: { gap: 8, paddingVertical: 8 } });
