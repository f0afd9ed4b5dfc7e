/*
 * Builds the list of add-ons: a fixed set of cards for a business class booking, otherwise the ids
 * of `CARD_IDS` that `isCardListed` lets through. `AddonsList` keeps the ids of the unfolded cards
 * and gives each foldable card its own flag and toggle. `AddonItem` picks the component for an id,
 * and `useArrival` runs whichever list is shown.
 */
import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PageContent } from '#/components/PageContent';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { useAddons, useAddonsRoad } from '../AddonsContext';
import { InsuranceCard } from '../InsuranceCard';
import { CARD_IDS, type CardId, isBusinessClass, isCardListed } from '../model/cards';
import { readChoices, type ScreenCardId } from '../model/choices';
import type { TickType } from '../model/ticks';
import { useAddonScreens } from '../useAddonScreens';
import { AutoCheckInOption } from './AutoCheckInOption';
import { BusinessClassCard } from './BusinessClassCard';
import { Card } from './Card';
import { ChoiceRows } from './ChoiceRows';
import { type AddonCard, addonCards, businessClassCards } from './cards';
import { NoOffers } from './NoOffers';
import { Priorities } from './Priorities';
import { TarlaMaxCard } from './TarlaMaxCard';
import { TickRows } from './TickRows';
import { useArrival } from './useArrival';

type Unfolding = { isUnfolded: boolean; onToggle: () => void };

/**
 * As long as nothing is chosen, a press leads straight to the screen. Once there is a choice, the
 * press folds the rows in or out, and editing a row opens the screen on that choice. A card
 * without a `screen` can only be folded, and its `onEdit` does nothing.
 */
function ScreenCard({ id, card, isUnfolded, onToggle }: Unfolding & { id: ScreenCardId; card: AddonCard }) {
  const addons = useAddons();
  const road = useAddonsRoad();
  const openScreen = useAddonScreens();
  const { screen } = card;
  return (
    <Card
      id={id}
      card={card}
      isUnfolded={isUnfolded}
      onPress={(isChosen) => (isChosen || !screen ? onToggle() : openScreen(screen))}
      renderRows={(isClosed) => (
        <ChoiceRows
          rows={readChoices(addons, road, id)}
          isClosed={isClosed}
          onEdit={(choice) => screen && openScreen(screen, choice)}
        />
      )}
      footer={id === 'seats' && <AutoCheckInOption />}
    />
  );
}

/**
 * Its ticks stand on the list itself, so a press folds the card whether or not something is
 * chosen.
 */
const TickCard = ({ id, isUnfolded, onToggle }: Unfolding & { id: TickType }) => (
  <Card
    id={id}
    card={addonCards[id]}
    isUnfolded={isUnfolded}
    onPress={onToggle}
    renderRows={(isClosed) => <TickRows type={id} isClosed={isClosed} />}
  >
    {id === 'prevo' && <Priorities />}
  </Card>
);

function AddonItem({ id, ...unfolding }: Unfolding & { id: CardId }) {
  switch (id) {
    case 'insuranceAddon':
      return <InsuranceCard />;
    case 'prevo':
    case 'blueRibbonBag':
    case 'assurance':
      return <TickCard id={id} {...unfolding} />;
    // The cases above narrow `id` to what `ScreenCard` accepts. A new `CardId` lands here too
    // unless it gets a case of its own.
    default:
      return <ScreenCard id={id} card={addonCards[id]} {...unfolding} />;
  }
}

/** Everything that can be added, a card each. */
export default function AddonsList() {
  const [unfolded, setUnfolded] = useState<readonly CardId[]>([]);
  const addons = useAddons();
  const road = useAddonsRoad();
  const features = useContext(FeatureConfigContext);
  const metaInfo = useContext(MetaInfoContext);
  // No keys can also mean that the offers are still loading, which is why the notice below waits
  // for `loading.addons` to end.
  const hasOffers = Object.keys(addons.availableSSRs).length > 0;
  useArrival();

  const unfoldingOf = (id: CardId): Unfolding => ({
    isUnfolded: unfolded.includes(id),
    // Works on the latest state, so that two toggles in a row don't undo each other. From
    // `['seats', 'meals']`, toggling `seats` gives `['meals']`, and toggling it again gives
    // `['meals', 'seats']`; the order doesn't matter, as the list is only searched.
    onToggle: () =>
      setUnfolded((current) => (current.includes(id) ? current.filter((other) => other !== id) : [...current, id])),
  });

  // Has to stay below the hooks: React needs the same hooks in the same order on each render,
  // whichever list is returned.
  if (isBusinessClass(addons)) {
    return (
      <PageContent contentContainerStyle={styles.list}>
        <BusinessClassCard />
        <ScreenCard id="seats" card={businessClassCards.seats} {...unfoldingOf('seats')} />
        <ScreenCard id="meals" card={businessClassCards.meals} {...unfoldingOf('meals')} />
      </PageContent>
    );
  }
  return (
    <PageContent contentContainerStyle={styles.list}>
      {!hasOffers && !addons.loading.addons && <NoOffers />}
      <TarlaMaxCard />
      {CARD_IDS.filter((id) => isCardListed(addons, road, id, features, metaInfo)).map((id) => (
        <AddonItem key={id} id={id} {...unfoldingOf(id)} />
      ))}
    </PageContent>
  );
}

const styles = StyleSheet.create({ list: { gap: 8, paddingVertical: 8 } });
