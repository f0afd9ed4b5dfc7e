import { useState } from 'react';
import { AddonTnCs, type TermsSheet } from '#/shared/AddonTnCs';
import { isGovtBooking } from '#/utils/booking/productClasses';
import { useAddons, useAddonsFlow } from './AddonsContext';
import { isAfterSale } from './model/rules/flow';
import type { AddonsFlow, LoadedAddons } from './model/types';

function notesFor(addons: LoadedAddons, addonsFlow: AddonsFlow): readonly TermsSheet[] {
  const { currentBooking, availableSSRs, tarlaFlexFareJourneys } = addons;
  if (isAfterSale(addonsFlow)) return [];
  return [
    addonsFlow.flow === 'modificationFlow' ? ({ ssrId: 'carryForwardSSR' } as const) : [],
    tarlaFlexFareJourneys.length > 0 ? ({ ssrId: 'tarlaFlex', currentBooking, availableSSRs } as const) : [],
    isGovtBooking(currentBooking) ? ({ ssrId: 'govtEmp', currentBooking } as const) : [],
  ].flat();
}

/** What to know of the fare before choosing add-ons: each note once in a visit. */
export function FareNotes() {
  const addons = useAddons();
  const addonsFlow = useAddonsFlow();
  const [read, setRead] = useState<readonly string[]>([]);
  const { loading } = addons;
  const isBusy = loading.booking || loading.addons;
  const note = isBusy ? undefined : notesFor(addons, addonsFlow).find(({ ssrId }) => !read.includes(ssrId));
  return note && <AddonTnCs {...note} setAddonTnCDetailsVisibility={(ssrId) => setRead([...read, ssrId])} />;
}
