import { Suspense, useEffect, useState } from 'react';
import { lazyScreen } from '#/components/lazyScreen';
import { isFirstPage, navigation } from '#/platform/navigation';
import { Loader } from '#/shared/Loader';
import type { CheckinSelection } from '#/types/checkin';
import { checkinSelections } from '#/utils/booking/checkinHandover';
import { storageUtils } from '#/utils/storageUtils';

const AddOns = lazyScreen(() => import('#/features/Addons'));

/** To the page before, where their details are handed over; who comes by the address begins with the form. */
function leave() {
  if (isFirstPage(navigation.location())) navigation.replace('/checkin');
  else navigation.goBack();
}

function Step() {
  const [selections, setSelections] = useState<readonly CheckinSelection[]>();

  useEffect(() => {
    void storageUtils.retrieveCheckinParams().then((params) => {
      const chosen = checkinSelections(params);
      if (chosen.length > 0) setSelections(chosen);
      else leave();
    });
  }, []);

  return (
    <Suspense fallback={<Loader />}>
      {selections && <AddOns flow="webCheckInFlow" checkinJourneys={selections} />}
    </Suspense>
  );
}

/** The add-ons of those who were chosen for check-in, also after a reload and on the way back from the payment. */
export const CheckinAddons = Object.assign(Step, { preload: AddOns.preload });
