import type { AssistanceOffers, AvailableSsrTable, MealOffers, SsrOffer, SsrOffers } from '#/types/addons';
import type { ByKey } from '#/types/byKey';
import type { SeatDeck, SeatFeeGroup, SeatUnit, SegmentSeatMap } from '#/types/seatMap';
import { mapValues } from '#/utils/mapValues';
import { readCharge } from './flights';
import { byKey, listOf, needed, or, type Reader, readableByKey, readableOf, record } from './reading';

type Price = SsrOffer['passengersAvailability'][string];

const ssrsAt = (price: Reader<number> | number, available = 0) =>
  readableOf(
    record<SsrOffer>({
      ssrCode: needed,
      name: '',
      available,
      limitPerPassenger: 0,
      passengersAvailability: readableByKey(record<Price>({ price, ssrKey: needed })),
    }),
  );

const readSsrs = ssrsAt(needed);

const readOffers = byKey(record<SsrOffers>({ ssrs: readSsrs }));

/** Help is free, has no limit unless one is told, and may come as a list of journeys. */
const HELP: ByKey<true> = {
  wheelChair: true,
  visuallyImpaired: true,
  visuallyImpairedEscorted: true,
  visuallyImpairedUnEscorted: true,
  hearingImpaired: true,
  speechImpaired: true,
} satisfies Record<AssistanceOffers, true>;

const readFreeOffers = byKey(record<SsrOffers>({ ssrs: ssrsAt(0, Number.POSITIVE_INFINITY) }));

const readHelp: Reader<ByKey<SsrOffers>> = (received) =>
  readFreeOffers(
    Array.isArray(received)
      ? Object.fromEntries(received.filter(Boolean).map((offers) => [offers.journeyKey, offers]))
      : received,
  );

type LegMeals = NonNullable<MealOffers['legs']>[string];

const readMeals = byKey(
  record<MealOffers>({
    ssrs: readSsrs,
    legs: or(undefined, byKey(record<LegMeals>({ ssrs: readSsrs, origin: needed, destination: needed }))),
  }),
);

export const readSsrTable: Reader<AvailableSsrTable> = (received) => {
  const { meals, tarlaMaxSSRs, ...others } = byKey<unknown>((offers) => offers)(received);
  return {
    ...mapValues(others, (offers, kind) => (HELP[kind] ? readHelp : readOffers)(offers)),
    meals: readMeals(meals),
    tarlaMaxSSRs: byKey(readOffers)(tarlaMaxSSRs),
  };
};

type SeatFee = SeatFeeGroup['fees'][number];
type SeatProperty = NonNullable<SeatUnit['properties']>[number];

const readSeatFees = byKey(
  record<{ readonly groups: ByKey<SeatFeeGroup> }>({
    groups: byKey(
      record<SeatFeeGroup>({ fees: listOf(record<SeatFee>({ code: '', serviceCharges: listOf(readCharge) })) }),
    ),
  }),
);

const GAP: SeatUnit = { group: 0 };
const readUnit = record<SeatUnit>({
  ...GAP,
  properties: or(undefined, readableOf(record<SeatProperty>({ code: needed, value: '' }))),
});

/** What has no key is a gap in the row, whatever else it has. */
const readUnits = listOf((received) => {
  const unit = readUnit(received);
  return unit.unitKey ? unit : GAP;
});

const readSeatMap = record<SegmentSeatMap>({
  fees: readSeatFees,
  rows: or(undefined, byKey(readUnits)),
  seatMap: { decks: byKey(record<SeatDeck>({ compartments: { Y: or(undefined, record({ units: readUnits })) } })) },
});

const isSeat = ({ unitKey }: SeatUnit) => unitKey !== undefined;

/** Rows and columns, where the seats stand in the first deck alone, one after another. */
function withRows(map: SegmentSeatMap): SegmentSeatMap {
  const { rows = {}, columns = [], seatMap } = map;
  const [deck] = Object.values(seatMap?.decks ?? {});
  const seats = [...Object.values(rows).flat(), ...(deck?.compartments.Y?.units ?? [])].filter(isSeat);
  const places = seats.map(({ designator = '' }) => designator);
  const letters = columns.length > 0 ? columns : [...new Set(places.map((place) => place.slice(-1)))].sort();
  if (Object.keys(rows).length > 0) return { ...map, columns: letters };

  const seatAt = (place: string) => seats[places.indexOf(place)] ?? GAP;
  const numbers = new Set(places.map((place) => place.slice(0, -1)));
  const rowOf = (number: string) => [number, letters.map((letter) => seatAt(number + letter))];
  return { ...map, columns: letters, rows: Object.fromEntries([...numbers].map(rowOf)) };
}

/** One for each flight, in their order. */
export const readSeatMapsAnswer = record<{ readonly data: readonly SegmentSeatMap[] }>({
  data: listOf((received) => withRows(readSeatMap(received))),
});
