import type { Place, SelectedSsr, SsrOffer } from '#/types/addons';
import { addSSR, deleteSSR } from '../actions';
import type { AddonsFlow, LoadedAddons } from '../types';
import { type BagType, isPaidBag, TWO_MORE_BAGS } from './bags';
import { bringBack, replacedAddons } from './committed';
import { heldSsrs, keysOf, refuseTap } from './tapSteps';

/** The refusal of a bag that what is paid leaves no room for. */
function refusalOf(type: BagType, paid: readonly SelectedSsr[], { passengerKey }: Place, { ssrCode }: SsrOffer) {
  if (paid.length === 0) return undefined;
  if (type === 'carrymoreonboard') {
    return refuseTap(
      'cannot_delete_cmo',
      'Carry More On-board fee is already paid.',
      'Cannot Remove Carry More On-board',
    );
  }
  if (paid.some((bag) => bag.ssrCode === ssrCode)) {
    return refuseTap('cannot_delete_baggage', 'Baggage fee is already paid.', 'Cannot Remove Baggage');
  }
  const isFull = type === 'checkInBaggage' || paid.some((bag) => bag.ssrCode === TWO_MORE_BAGS);
  return isFull
    ? refuseTap(`cannot_add_baggage_${passengerKey}`, 'Extra baggage is already added.', 'Cannot Add Baggage')
    : undefined;
}

/**
 * What a tap on a bag does. Beside what is paid a passenger has one bag of a kind on a journey: another one takes its
 * place, the same one is given back. Only two more bags also take the place of one that is paid, until they are given
 * back.
 */
export function bagTap(addons: LoadedAddons, addonsFlow: AddonsFlow, place: Place, type: BagType, offer: SsrOffer) {
  if (!offer.passengersAvailability[place.passengerKey]) return { actions: [] };

  const isPaid = (bag: SelectedSsr) => isPaidBag(addons, addonsFlow, bag);
  const held = heldSsrs(addons, place, type);
  const refusal = refusalOf(type, held.filter(isPaid), place, offer);
  if (refusal) return { actions: [refusal] };

  const slot = { ...keysOf(place), ssrType: type };
  const remove = (isGone: (bag: SelectedSsr) => boolean) =>
    held
      .flatMap((bag, ssrIndex) => (isGone(bag) ? deleteSSR({ ...slot, ssrIndex, ssrDetails: bag }) : []))
      .toReversed();
  const isOwn = (bag: SelectedSsr) => !isPaid(bag);
  const isOffered = ({ ssrCode }: SelectedSsr) => ssrCode === offer.ssrCode;

  const replaced = replacedAddons(addons, place, [type]).filter(({ ssr }) => isPaid(ssr));
  if ([...held, ...replaced.map(({ ssr }) => ssr)].some(isOffered)) {
    return { actions: [...remove(isOwn), ...bringBack(addons, replaced)] };
  }
  return {
    actions: [...remove(offer.ssrCode === TWO_MORE_BAGS ? () => true : isOwn), addSSR({ ...slot, ssrDetails: offer })],
    isAdded: true,
  };
}
