import type { InsuranceOrder } from '#/types/addonRequests';
import { feesOf } from '#/utils/booking/charges';
import { INSURANCE_FEE_KEY } from '#/utils/booking/feeCodes';
import { isInsurancePaid } from '#/utils/booking/insurance';
import type { AddonsFlow, LoadedAddons } from '../types';

function orderInsurance({ currentBooking, travellersDobList }: LoadedAddons): InsuranceOrder {
  const { passengers, journeys, currencyCode, flags } = currentBooking;
  return {
    ssrCode: INSURANCE_FEE_KEY,
    travellersDobList,
    passengerKeys: Object.keys(passengers),
    origin: journeys[0]?.designator.origin ?? '',
    collectedCurrencyCode: currencyCode,
    isInternationalBooking: flags.isInternational.booking,
  };
}

const feeKeysOf = ({ currentBooking }: LoadedAddons) =>
  feesOf(currentBooking.passengers)
    .filter(({ code }) => code === INSURANCE_FEE_KEY)
    .map(({ passengerFeeKey }) => passengerFeeKey);

interface InsuranceChange {
  readonly order?: InsuranceOrder;
  /** The fees to take off. A changed booking asks for it even when there are none. */
  readonly feeKeys?: readonly string[];
}

/** What is not paid yet is ordered anew each time: the price depends on birth dates, which may have been corrected. */
export function insuranceChange(addons: LoadedAddons, { flow }: AddonsFlow): InsuranceChange {
  const { opt, isLocallyOpted } = addons.insurance;
  const isChanging = flow === 'modificationFlow';
  const isPaid = isInsurancePaid(addons.currentBooking);
  if (isPaid && !isChanging) return {};
  const feeKeys = feeKeysOf(addons);
  if (!opt) return isChanging || feeKeys.length > 0 ? { feeKeys } : {};
  if (isPaid || (isChanging && !isLocallyOpted)) return {};
  const isOrdered = feeKeys.length > 0;
  // Without birth dates nobody has seen the offer on this visit: what was ordered stays.
  if (isOrdered && addons.travellersDobList.length === 0) return {};
  return { order: orderInsurance(addons), feeKeys: isOrdered ? feeKeys : undefined };
}
