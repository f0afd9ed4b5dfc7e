/*
 * Chooses the card for an add-on by its id and fills a common frame with the rows and extras that
 * belong to it. Add-ons with a screen of their own open that screen, while the ticked ones are
 * dealt with inside the card. Whether a card is unfolded is decided by the owner, which passes the
 * flag and the toggle down.
 */
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { InsuranceCard } from '../InsuranceCard';
import type { CardId } from '../model/cards';
import { readChoices, type ScreenCardId } from '../model/choices';
import type { TickType } from '../model/ticks';
import { useAddonScreens } from '../useAddonScreens';
import { AutoCheckInOption } from './AutoCheckInOption';
import { Card } from './Card';
import { ChoiceRows } from './ChoiceRows';
import { type AddonCard, addonCards } from './cards';
import { FitnessGuidelines } from './FitnessGuidelines';
import { Priorities } from './Priorities';
import { TickRows } from './TickRows';
import { ZeroCancellationTerms } from './ZeroCancellationTerms';

export type Unfolding = { isUnfolded: boolean; onToggle: () => void };

/** An add-on that is chosen on a screen of its own. */
export function ScreenCard({ id, card, isUnfolded, onToggle }: Unfolding & { id: ScreenCardId; card: AddonCard }) {
  const addons = useAddons();
  const addonsFlow = useAddonsFlow();
  const openScreen = useAddonScreens();
  const { screen } = card;
  // A function, so that the rows are worked out when the card draws them or is pressed, and both
  // go by the same add-ons and flow.
  const readRows = () => readChoices(addons, addonsFlow, id);
  // Something already chosen, or an add-on without a screen, only folds or unfolds the card.
  // Otherwise the screen opens at the first choice that isn't fixed, across all rows in order:
  // after two fixed ones, at the third. If all are fixed, `place` is undefined.
  const press = (isChosen: boolean) => {
    if (isChosen || !screen) return onToggle();
    // It may not be sold on the first flight.
    const place = readRows()
      .flatMap(({ choices }) => choices)
      .find(({ isFixed }) => !isFixed);
    openScreen({ ...screen, place });
  };
  return (
    <Card
      id={id}
      card={card}
      isUnfolded={isUnfolded}
      onPress={press}
      renderRows={(isClosed) => (
        <ChoiceRows
          rows={readRows()}
          isClosed={isClosed}
          onEdit={(place) => screen && openScreen({ ...screen, place })}
        />
      )}
      option={id === 'seats' && <AutoCheckInOption />}
    >
      {id === 'wheelChair' && <FitnessGuidelines />}
    </Card>
  );
}

const TickCard = ({ id, isUnfolded, onToggle }: Unfolding & { id: TickType }) => (
  <Card
    id={id}
    card={addonCards[id]}
    isUnfolded={isUnfolded}
    onPress={onToggle}
    renderRows={(isClosed) => (
      <>
        <TickRows type={id} isClosed={isClosed} />
        {id === 'zeroCancellation' && <ZeroCancellationTerms />}
      </>
    )}
  >
    {id === 'prevo' && <Priorities />}
  </Card>
);

/** The card of one add-on. */
export function AddonItem({ id, ...unfolding }: Unfolding & { id: CardId }) {
  // The cases for ticked add-ons also narrow the type: what reaches `default` must be a
  // `ScreenCardId`, so an id of another kind needs a case of its own to compile.
  switch (id) {
    case 'insuranceAddon':
      return <InsuranceCard />;
    case 'prevo':
    case 'blueRibbonBag':
    case 'assurance':
    case 'zeroCancellation':
    case 'tarlaCredit':
      return <TickCard id={id} {...unfolding} />;
    default:
      return <ScreenCard id={id} card={addonCards[id]} {...unfolding} />;
  }
}
