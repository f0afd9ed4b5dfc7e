import { Suspense, useEffect, useState } from 'react';
import { Navigate } from 'react-router';
import { Loader } from '#/AppComponents/Loader';
import { lazyScreen } from '#/components/lazyScreen';
import type { CheckinSelection } from '#/types/checkin';
import { checkinSelections } from '#/utils/booking/checkinHandover';
import { storageUtils } from '#/utils/storageUtils';

const AddOns = lazyScreen(() => import('#/containers/Addons'));

/** The add-ons of those who were chosen for check-in, also after a reload and on the way back from the payment. */
export function CheckinAddons() {
  const [selections, setSelections] = useState<readonly CheckinSelection[]>();

  useEffect(() => {
    void storageUtils.retrieveCheckinParams().then((params) => setSelections(checkinSelections(params)));
  }, []);

  if (selections?.length === 0) return <Navigate to="/checkin" replace />;
  return (
    <Suspense fallback={<Loader />}>
      {selections && <AddOns flow="webCheckInFlow" checkinJourneys={selections} />}
    </Suspense>
  );
}
