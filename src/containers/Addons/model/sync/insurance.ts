import type { InsuranceOrder } from '#/types/addonRequests';
import { INSURANCE_FEE_KEY } from '#/utils/booking/feeCodes';
import { getInsuranceTotal } from '#/utils/booking/insurance';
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
  Object.values(currentBooking.passengers)
    .flatMap(({ fees }) => fees)
    .filter(({ code }) => code === INSURANCE_FEE_KEY)
    .map(({ passengerFeeKey }) => passengerFeeKey);

interface InsuranceChange {
  readonly order?: InsuranceOrder;
  /** The fees to take off. A changed booking asks for it even when there are none. */
  readonly feeKeys?: readonly string[];
}

export function insuranceChange(addons: LoadedAddons, { flow }: AddonsFlow): InsuranceChange {
  const { opt, isAlreadyOpted, isLocallyOpted } = addons.insurance;
  if (flow === 'modificationFlow') {
    if (isLocallyOpted) return getInsuranceTotal(addons.currentBooking) === 0 ? { order: orderInsurance(addons) } : {};
    return opt ? {} : { feeKeys: feeKeysOf(addons) };
  }
  if (opt) return isAlreadyOpted ? {} : { order: orderInsurance(addons) };
  const feeKeys = feeKeysOf(addons);
  return feeKeys.length > 0 ? { feeKeys } : {};
}
