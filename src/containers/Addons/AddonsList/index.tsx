import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PageContent } from '#/components/PageContent';
import { useAddons, useAddonsRoad } from '../AddonsContext';
import { readTicks } from '../model/ticks';
import { Card } from './Card';
import { addonCards, screenCards } from './cards';
import { NoOffers } from './NoOffers';
import { ScreenCard } from './ScreenCard';
import { TickRows } from './TickRows';

/** Everything that can be added, a card each. */
export default function AddonsList() {
  const [open, setOpen] = useState<readonly string[]>([]);
  const addons = useAddons();
  const road = useAddonsRoad();
  const hasOffers = Object.keys(addons.availableSSRs).length > 0;

  const toggle = (id: string) =>
    setOpen((current) => (current.includes(id) ? current.filter((other) => other !== id) : [...current, id]));

  return (
    <PageContent contentContainerStyle={styles.list}>
      {!hasOffers && !addons.loading.addons && <NoOffers />}
      {screenCards.map((card) => (
        <ScreenCard key={card.path} {...card} />
      ))}
      {addonCards.map((card) => {
        const rows = readTicks(addons, road, card.id);
        return (
          <Card key={card.id} card={card} rows={rows} isOpen={open.includes(card.id)} onPress={() => toggle(card.id)}>
            <TickRows type={card.id} rows={rows} />
          </Card>
        );
      })}
    </PageContent>
  );
}

const styles = StyleSheet.create({ list: { gap: 8, paddingVertical: 8 } });
