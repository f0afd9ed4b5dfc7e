import type { Booking, ChargeTotals, ServiceCharge } from '#/types/booking';
import { PASSENGER_FARE_SERVICE_CHARGE_TPYE, sum } from './charges';
import { excessBaggagesCode, extraPieceBaggagesCode, mealsCode } from './codeLists';
import { INSURANCE_FEE_KEY } from './feeCodes';
import { PREVO_SSR_KEY_BACKEND, SEAT_MEAL_COMBO_SSR_KEY_BACKEND, TARLA_ASSURANCE_SSR_KEY_BACKEND } from './ssrCodes';

const totalOf = (group: ChargeTotals | undefined) => (group ? group.total + group.taxes : 0);

function tally(group: ChargeTotals | undefined, isCounted: (code: string, amount: number) => boolean) {
  const charges = (group?.charges ?? []).filter(({ code, amount }) => code !== null && isCounted(code, amount));
  return { price: sum(charges.map(({ amount }) => amount)), count: charges.length };
}

/** Price and number of the add-ons by kind. Drinks count as meals. */
export function getAddonsCharges({ breakdown: { passengerTotals } }: Booking) {
  const { seats, services, specialServices } = passengerTotals;
  const paid = (isOfKind: (code: string) => boolean) => (code: string, amount: number) => amount > 0 && isOfKind(code);

  const seat = tally(
    seats,
    paid((code) => code.includes('SFB')),
  );
  const insurance = tally(
    services,
    paid((code) => code === INSURANCE_FEE_KEY),
  );
  const meal = tally(
    specialServices,
    paid((code) => mealsCode.includes(code)),
  );
  const excessBaggage = tally(
    specialServices,
    paid((code) => excessBaggagesCode.includes(code)),
  );
  const additionalBag = tally(
    specialServices,
    paid((code) => extraPieceBaggagesCode.includes(code)),
  );
  const assurance = tally(
    specialServices,
    paid((code) => code.includes(TARLA_ASSURANCE_SSR_KEY_BACKEND)),
  );
  const prevo = tally(
    specialServices,
    paid((code) => code.includes(PREVO_SSR_KEY_BACKEND)),
  );
  const seatAndMeal = tally(specialServices, (code) => code === SEAT_MEAL_COMBO_SSR_KEY_BACKEND);

  return {
    totalAddonsPrice: totalOf(seats) + totalOf(services) + totalOf(specialServices),
    seatsPrice: seat.price,
    seatsCount: seat.count,
    mealsPrice: meal.price,
    mealsCount: meal.count,
    barItemsPrice: 0,
    barItemsCount: 0,
    excessBaggagePrice: excessBaggage.price,
    excessBaggageCount: excessBaggage.count,
    additionalBagPrice: additionalBag.price,
    additionalBagCount: additionalBag.count,
    tarlaAssurancePrice: assurance.price,
    tarlaAssuranceCount: assurance.count,
    travelInsurancePrice: insurance.price,
    travelInsuranceCount: insurance.count,
    prevoPrice: prevo.price,
    prevoCount: prevo.count,
    seatAndMealPrice: seatAndMeal.price,
    seatAndMealCount: seatAndMeal.count,
  };
}

type ChargeGroup = { readonly charges?: readonly Pick<ServiceCharge, 'amount' | 'code' | 'type'>[] };

export function getAddonValueAndNameFromSelectedSSRS(
  groups: Readonly<Partial<Record<'seats' | 'specialServices' | 'service', ChargeGroup>>>,
) {
  const charges = [groups.seats, groups.specialServices, groups.service]
    .flatMap((group) => group?.charges ?? [])
    .filter(({ type }) => type === PASSENGER_FARE_SERVICE_CHARGE_TPYE.ServiceCharge);
  return {
    AddOnValues: sum(charges.map(({ amount }) => amount)),
    AddOnNames: charges.flatMap(({ code }) => code || []).join(','),
  };
}
