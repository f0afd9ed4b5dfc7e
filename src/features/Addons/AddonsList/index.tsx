/*
 * Lays out the page of cards and remembers which of them are unfolded. Each card gets its own
 * state and toggle from here, while the model decides which ids are listed. Business class has a
 * short fixed page; other bookings get the bundle first and then the listed cards in the order of
 * CARD_IDS.
 */
import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PageContent } from '#/components/PageContent';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { CARD_IDS, type CardId, isBusinessClass, isCardListed } from '../model/cards';
import { hasOffers } from '../model/rules/offers';
import { AddonItem, ScreenCard, type Unfolding } from './AddonItem';
import { BusinessClassCard } from './BusinessClassCard';
import { businessClassCards } from './cards';
import { NoOffers } from './NoOffers';
import { TarlaMaxCard } from './TarlaMaxCard';
import { useArrival } from './useArrival';

/** Everything that can be added, a card each. */
export default function AddonsList() {
  // A list, so several cards can be unfolded at once; it starts empty, with these cards folded.
  // The card of the bundle keeps its own state.
  const [unfolded, setUnfolded] = useState<readonly CardId[]>([]);
  const addons = useAddons();
  const addonsFlow = useAddonsFlow();
  const features = useContext(FeatureConfigContext);
  const metaInfo = useContext(MetaInfoContext);
  useArrival();

  const unfoldingOf = (id: CardId): Unfolding => ({
    isUnfolded: unfolded.includes(id),
    // Works from the latest list, so two toggles before a render both count. From seats alone,
    // toggling meals gives seats and meals; toggling seats then leaves meals.
    onToggle: () =>
      setUnfolded((current) => (current.includes(id) ? current.filter((other) => other !== id) : [...current, id])),
  });

  // Returns early, so hooks have to stay above this line to run on each render.
  if (isBusinessClass(addons)) {
    return (
      <PageContent contentContainerStyle={styles.list}>
        <BusinessClassCard />
        <ScreenCard id="seats" card={businessClassCards.seats} {...unfoldingOf('seats')} />
        <ScreenCard id="meals" card={businessClassCards.meals} {...unfoldingOf('meals')} />
      </PageContent>
    );
  }
  // Having no offers is normal while they load, so the notice waits until loading has ended.
  return (
    <PageContent contentContainerStyle={styles.list}>
      {!hasOffers(addons) && !addons.loading.addons && <NoOffers />}
      <TarlaMaxCard />
      {CARD_IDS.filter((id) => isCardListed(addons, addonsFlow, id, features, metaInfo)).map((id) => (
        <AddonItem key={id} id={id} {...unfoldingOf(id)} />
      ))}
    </PageContent>
  );
}

const styles = StyleSheet.create({ list: { gap: 8, paddingVertical: 8 } });
