import type { Booking, Journey, PassengerTypeCode, ServiceCharge } from '#/types/booking';
import { PASSENGER_FARE_SERVICE_CHARGE_TPYE, priceWithDiscounts } from '#/utils/booking/charges';
import { infantCode } from '#/utils/booking/codeLists';
import { lastingJourneys, segmentsLeft } from '#/utils/booking/flightsLeft';
import { chargesOf } from '#/utils/booking/selectionPrices';
import { chargeTitles } from './chargeTitles';
import { getFareLabel } from './fareLabel';
import type { FareBreakUpRow } from './types';

const { Discount, PromotionDiscount } = PASSENGER_FARE_SERVICE_CHARGE_TPYE;

const PASSENGER_NAMES = [
  ['ADT', 'Adult'],
  ['CHD', 'Child'],
  ['SNCT', 'Sr.Citizen'],
] as const;

/** A surcharge that is neither shown nor counted. */
const UNLISTED_CODE = 'SRG200';
const GST = 'GST';
const LISTED_IDS = [...chargeTitles.map(({ id }) => id), GST];

/** What one passenger of the type pays for the flights of a journey. */
const readCharges = (journey: Journey, type: PassengerTypeCode) =>
  segmentsLeft(journey).flatMap(({ fares: [fare] }) => {
    const passengerFare = fare?.passengerFares.find(({ passengerType }) => passengerType === type);
    return passengerFare ? chargesOf(passengerFare) : [];
  });

/** GST comes under many codes, such as "CGSTDEL". */
const findTitle = (code: string) =>
  chargeTitles.find(({ id }) => id === code) ??
  (code.includes(GST) ? chargeTitles.find(({ id }) => code.includes(id)) : undefined);

/** Promotions come off the fare, and so do the discounts of children and senior citizens. */
const isPartOfFare = ({ code, type }: ServiceCharge, passengerType: PassengerTypeCode) =>
  code === null ||
  type === PromotionDiscount ||
  (type === Discount && passengerType !== 'ADT' && findTitle(code) === undefined);

function nameCharge(code: string, type: number, { designator }: Journey) {
  const known = findTitle(code);
  if (known) return known;
  if (code.includes(GST)) return { id: GST, title: `GST FOR ${designator.origin}` };
  const title = `${code} ${type === Discount ? 'Discount' : 'Fee'}`;
  return { id: title, title };
}

/** One row for each kind of charge: those of the table in its order, then GST, then the others as they come. */
function mergeRows(rows: readonly FareBreakUpRow[]) {
  const merged = new Map<string, FareBreakUpRow | undefined>(LISTED_IDS.map((id) => [id, undefined]));
  for (const row of rows) merged.set(row.id, { ...row, value: row.value + (merged.get(row.id)?.value ?? 0) });
  return [...merged.values()].filter((row) => row !== undefined);
}

/** A return trip shows half of the infants' price with each journey. */
function getInfantRow(booking: Booking, journey: Journey): FareBreakUpRow {
  const { total = 0, taxes = 0, charges = [] } = booking.breakdown.passengerTotals.infant ?? {};
  const charged = lastingJourneys(booking);
  const ways = charged.length > 1 ? 2 : 1;
  const count = Math.ceil(charges.filter(({ code }) => code === infantCode).length / ways);
  return { id: infantCode, title: `Infant (${count})`, value: charged.includes(journey) ? (total + taxes) / ways : 0 };
}

export function getFareRows(booking: Booking, journey: Journey): readonly FareBreakUpRow[] {
  const types = Object.values(booking.passengers).map(({ passengerTypeCode }) => passengerTypeCode);
  const label = getFareLabel(journey);

  const rows = PASSENGER_NAMES.map(([type, name]) => {
    const count = types.filter((candidate) => candidate === type).length;
    const charges = count > 0 ? readCharges(journey, type) : [];
    const price = (parts: readonly ServiceCharge[]) => count * priceWithDiscounts(parts);
    return {
      fare: {
        id: type,
        title: `${count} ${name}  ${label}`,
        value: price(charges.filter((charge) => isPartOfFare(charge, type))),
      },
      others: charges
        .filter((charge) => !isPartOfFare(charge, type) && charge.code !== UNLISTED_CODE)
        .map((charge) => ({ ...nameCharge(charge.code ?? '', charge.type, journey), value: price([charge]) })),
    };
  });
  return [
    ...rows.map(({ fare }) => fare),
    getInfantRow(booking, journey),
    ...mergeRows(rows.flatMap(({ others }) => others)),
  ];
}
