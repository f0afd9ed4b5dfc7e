import { useState } from 'react';
import type { GameOffer } from '#/types/game';
import { settings } from '#/utils/settings';
import { type DrawResult, drawOffer, type OffersCount, weightedRandom } from './weightedRandom';

const SPIN = 'SPIN';

const prizeOf = ({ amount = 0, currency }: GameOffer) => (amount > 0 ? `  ${currency} ${amount}` : '');

type Props = {
  items: readonly GameOffer[];
  /** Nobody can spin before it is there. */
  offersCount?: OffersCount;
  onSelectItem: (draw: DrawResult) => void;
};

/** A sector for each offer. It turns once, and stops with the drawn one under the arrow. */
export function Wheel({ items, offersCount, onSelectItem }: Props) {
  const [selectedItem, setSelectedItem] = useState<DrawResult>();
  const isOver = offersCount !== undefined && !weightedRandom(items, offersCount, 0);

  const selectItem = () => {
    const draw = !selectedItem && offersCount && drawOffer(items, offersCount);
    if (!draw) return;
    setSelectedItem(draw);
    onSelectItem(draw);
  };

  const spinning = selectedItem ? ' spinning' : '';
  const angles = { '--nb-item': String(items.length), '--selected-item': selectedItem && String(selectedItem.index) };
  return (
    <>
      <div className="wheel-container">
        <ul className={`wheel${spinning}`} style={angles}>
          {items.map((offer, index) => (
            <li
              key={offer.offerId}
              className={`wheel-item wheel-item-${index % 2 ? 'odd' : 'even'}`}
              style={{ '--item-nb': String(index) }}
            >
              <div className="offericon">
                <img src={`${settings.imageHostUrl}/PWA/spinwinoffers/${offer.icon}`} alt={offer.label} />
              </div>
              <div className="offertxt">
                <span aria-hidden>{offer.label}</span>
                <span>{prizeOf(offer)}</span>
              </div>
            </li>
          ))}
        </ul>
        <div className={`wheel1${spinning}`} style={angles} aria-hidden>
          {items.map(({ offerId }, index) => (
            <div key={offerId} className="wheel-item-op" style={{ '--item-nb': String(index) }} />
          ))}
        </div>
        <button type="button" className="spinarrow" onClick={selectItem} disabled={!offersCount || isOver}>
          <span className="spintext">{SPIN}</span>
        </button>
      </div>
      <div className="wheelstandbase" />
      <p role="status" className={isOver ? 'wheel-notice' : 'wheel-outcome'}>
        {isOver && 'All prizes of today have been won. Please come back tomorrow.'}
        {selectedItem && `The wheel stops at ${selectedItem.item.label}${prizeOf(selectedItem.item)}`}
      </p>
    </>
  );
}
