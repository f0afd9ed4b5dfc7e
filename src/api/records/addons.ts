import type { AvailableSsrTable, MealOffers, SsrOffer, SsrOffers } from '#/types/addons';
import type { ByKey } from '#/types/byKey';
import type { SeatFeeGroup, SegmentSeatMap } from '#/types/seatMap';
import { readCharge } from './flights';
import { byKey, listOf, needed, or, type Reader, readableByKey, readableOf, record } from './reading';

type Price = SsrOffer['passengersAvailability'][string];

const readSsrs = readableOf(
  record<SsrOffer>({
    ssrCode: needed,
    name: '',
    available: 0,
    limitPerPassenger: 0,
    passengersAvailability: readableByKey(record<Price>({ price: needed, ssrKey: needed })),
  }),
);

const readOffers = byKey(record<SsrOffers>({ ssrs: readSsrs }));

type LegMeals = NonNullable<MealOffers['legs']>[string];

const readMeals = byKey(
  record<MealOffers>({
    ssrs: readSsrs,
    legs: or(undefined, byKey(record<LegMeals>({ ssrs: readSsrs, origin: needed, destination: needed }))),
  }),
);

export const readSsrTable: Reader<AvailableSsrTable> = (received) => {
  const { meals, tarlaMaxSSRs, ...others } = byKey<unknown>((offers) => offers)(received);
  return { ...byKey(readOffers)(others), meals: readMeals(meals), tarlaMaxSSRs: byKey(readOffers)(tarlaMaxSSRs) };
};

type SeatFee = SeatFeeGroup['fees'][number];

const readSeatFees = byKey(
  record<{ readonly groups: ByKey<SeatFeeGroup> }>({
    groups: byKey(
      record<SeatFeeGroup>({ fees: listOf(record<SeatFee>({ code: '', serviceCharges: listOf(readCharge) })) }),
    ),
  }),
);

/** One for each flight, in their order. */
export const readSeatMapsAnswer = record<{ readonly data: readonly SegmentSeatMap[] }>({
  data: listOf(record<SegmentSeatMap>({ fees: readSeatFees })),
});
