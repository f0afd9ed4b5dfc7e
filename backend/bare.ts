import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { Verification } from '#/api/accounts';
import type { BookingAnswer, TripAnswer } from '#/api/records/booking';
import type { CancellationVoucher } from '#/api/tripChanges';
import type { AvailableSsrTable, SsrOffer, SsrOffers } from '#/types/addons';
import type {
  AvailabilityLowFareAnswer,
  AvailabilityResult,
  AvailableJourney,
  AvailableLeg,
  AvailableSegment,
  AvailableTrip,
  CreateBookingAnswer,
  LowFareMarket,
  LowFareResult,
} from '#/types/availability';
import type { BoardingPass, BoardingPassSegment, JourneyPasses } from '#/types/boardingPass';
import type {
  Booking,
  BookingPayment,
  ContactPhone,
  Journey,
  JourneyFee,
  Leg,
  Passenger,
  PassengerAddress,
  PassengerFee,
  PassengerSegment,
  PrimaryContact,
  Segment,
  SegmentSsr,
} from '#/types/booking';
import type { ByKey } from '#/types/byKey';
import type { MealSetting, MealsMetaInfo } from '#/types/config';
import type { ErrorRecord } from '#/types/errorRecord';
import type { NewOrderRecord, PaymentRestrictions } from '#/types/payment';
import type { SeatUnit, SegmentSeatMap } from '#/types/seatMap';
import type { ClubInfo, ClubVoucher, UserInfo } from '#/types/user';
import type { UserBookingSummary } from '#/types/userBooking';
import { TARLA_MAX_CLASSES } from '#/utils/booking/productClasses';
import { mapValues } from '#/utils/mapValues';
import { addDays, formatLocal } from './domain/time';
import { type Env, visitorOf } from './env';
import { currentOf } from './visitors';

// The airline's backend leaves out what it need not say: a field that is empty, a body that nobody reads. This stand-in
// says all of it, and would hide what the app takes for granted. With BACKEND=bare it answers as briefly.

/** What is left of a field. */
type Trim<T> = (value: T) => unknown;

/** What is left of an answer. */
type Bare<T> = (answer: T, c: Context<Env>) => unknown;

const missing = () => undefined;
const orMissing = <T>(value: T) => value || undefined;
const orNull = <T>(value: T) => value || null;
const orBlank = (value: string | null | undefined) => value ?? '';
/** Only a direct journey says how many stops it has. */
const noStops = (stops: number) => (stops === 0 ? stops : undefined);

/** A record whose other fields stay as they are. */
const record =
  <T extends object>(fields: { readonly [K in keyof T]?: Trim<T[K]> }) =>
  (whole: T | null | undefined): T | null | undefined =>
    whole && { ...whole, ...mapValues(fields as ByKey<Trim<unknown>>, (field, key) => field(whole[key as keyof T])) };

/** Each entry of a list, or of a table. */
const each =
  <T>(entry: Trim<T>): Trim<readonly T[] | ByKey<T> | undefined> =>
  (entries) =>
    Array.isArray(entries) ? entries.map((item) => entry(item)) : mapValues({ ...(entries as ByKey<T>) }, entry);

/** What most answers hold. */
const data = <T>(trim: Trim<T>) => record<{ readonly data: T }>({ data: trim });

const leg = record<Leg>({ operationsInfo: orNull, legDetails: (details) => details ?? {} });

/** What is free of charge names no fee. */
function withoutFee(ssr: SegmentSsr, fees: readonly PassengerFee[]): SegmentSsr {
  const charges = fees.filter(({ ssrCode }) => ssrCode === ssr.ssrCode).flatMap(({ serviceCharges }) => serviceCharges);
  return charges.some(({ amount }) => amount > 0) ? ssr : { ...ssr, feeCode: null };
}

const journeyOf = (passengers: Booking['passengers']) =>
  record<Journey>({
    stops: noStops,
    segments: each(
      record<Segment>({
        checkinableReason: orNull,
        legs: each(leg),
        passengerSegment: each<PassengerSegment>(({ ssrs, ...others }) => ({
          ...others,
          ssrs: ssrs.map((ssr) => withoutFee(ssr, passengers[others.passengerKey]?.fees ?? [])),
        })),
      }),
    ),
  });

const passenger = record<Passenger>({
  name: orMissing,
  infant: orMissing,
  addresses: each(record<PassengerAddress>({ lineTwo: orNull, lineThree: orNull, postalCode: orNull })),
  fees: each(record<PassengerFee>({ ssrCode: orMissing, flightReference: orMissing, note: orMissing })),
});

const payment: Trim<BookingPayment> = ({ status, authorizationStatus, ...others }) =>
  others.code === 'VO' ? { ...others, status, authorizationStatus } : others;

const fields = record<Booking>({
  recordLocator: orBlank,
  typeOfSale: record<Booking['typeOfSale']>({ promotionCode: orBlank }),
  contacts: record<Booking['contacts']>({
    P: record<PrimaryContact>({ phoneNumbers: each(record<ContactPhone>({ countryDetails: () => ({}) })) }),
  }),
  payments: each(payment),
  passengers: each(passenger),
  locators: ({ numericRecordLocator: recordCode }) => ({ recordLocators: recordCode ? [{ recordCode }] : [] }),
});

/** The same moment in another writing than the booking has later. */
const datedOtherwise = record<Booking>({
  info: record<Booking['info']>({ createdDate: (date) => date.replace('Z', '+00:00') }),
});

const neverCommitted = record<Booking>({ info: record<Booking['info']>({ modifiedDate: () => null }) });

/** Where there is no first journey, nothing is told of it. */
const withoutJourneys = record<Booking>({
  flags: record<Booking['flags']>({ isInternational: ({ booking }) => ({ booking }) }),
  breakdown: record<Booking['breakdown']>({ journeyTotals: missing }),
});

function booking(whole: Booking | null | undefined) {
  const known = record<Booking>({ journeys: each(journeyOf({ ...whole?.passengers })) })(whole);
  const dated = whole?.recordLocator ? known : neverCommitted(known);
  return fields(whole?.journeys.length ? dated : withoutJourneys(dated));
}

const legOnSale = record<AvailableLeg>({
  legInfo: ({ departureTimeUtc, arrivalTimeUtc, ...others }) => others,
  legDetails: (details) => details ?? {},
});

const journeyOnSale = record<AvailableJourney>({
  stops: noStops,
  segments: each(record<AvailableSegment>({ legs: each(legOnSale) })),
});

/** Stations on the way have no time zone. */
const flights: Trim<AvailabilityResult> = (result) => {
  const ends = result.trips.flatMap((trip) => (trip ? [trip.origin, trip.destination] : []));
  const isEnd = ([code]: [string, unknown]) => ends.includes(code);
  return {
    ...result,
    stationCodeTimeZoneOffsets: Object.fromEntries(Object.entries(result.stationCodeTimeZoneOffsets).filter(isEnd)),
    trips: result.trips.map(record<AvailableTrip>({ journeysAvailable: each(journeyOnSale) })),
  };
};

const dayBefore = (day: LowFareMarket): LowFareMarket => {
  const date = addDays(day.departureDate.slice(0, 10), -1);
  return {
    departureDate: `${date}T00:00:00`,
    departureDateToShow: formatLocal(date, 'ddd, D MMM'),
    isCurrentDate: false,
    isOneDayBehindDate: day.isCurrentDate,
    isOneDayAheadDate: false,
    lowestFareAmount: null,
  };
};

/** Days that are over stay in the strip. */
const lowFares: Trim<LowFareResult> = ({ lowFareDateMarkets: days, ...others }) => ({
  ...others,
  lowFareDateMarkets: [...days.slice(0, 1).map(dayBefore), ...days],
});

/** Free of charge, help has no price. It comes as a list of journeys. */
const help: Trim<ByKey<SsrOffers> | undefined> = (journeys = {}) =>
  Object.values(journeys).map(
    record<SsrOffers>({
      ssrs: each(record<SsrOffer>({ passengersAvailability: each<{ ssrKey: string }>(({ ssrKey }) => ({ ssrKey })) })),
    }),
  );

/** A fare that includes TarlaMax need not offer it as well. */
const offers: Bare<AvailableSsrTable> = ({ tarlaMaxSSRs, ...table }, c) => {
  const isIncluded = currentOf(visitorOf(c)).journeys.some(({ fare }) => TARLA_MAX_CLASSES.includes(fare.productClass));
  return { ...withFreeHelp(table), tarlaMaxSSRs: isIncluded ? { ...tarlaMaxSSRs, seats: {} } : tarlaMaxSSRs };
};

const withFreeHelp = record<AvailableSsrTable>({
  wheelChair: help,
  visuallyImpaired: help,
  visuallyImpairedEscorted: help,
  visuallyImpairedUnEscorted: help,
  hearingImpaired: help,
  speechImpaired: help,
});

const seat = record<SeatUnit>({ properties: (properties) => (properties?.length ? properties : null) });

/** A gap in a row may have the name that a seat would have there. The deck says no more than the rows. */
const seatMap: Trim<SegmentSeatMap> = ({ rows = {}, ...others }) => ({
  ...others,
  rows: mapValues(rows, (row, number) =>
    row.map((unit, index) =>
      unit.unitKey ? seat(unit) : { ...unit, designator: `${number}${others.columns?.[index]}` },
    ),
  ),
  seatMap: { decks: { 1: {} } },
});

const club = record<ClubInfo>({
  clubUserInfo: record<NonNullable<ClubInfo['clubUserInfo']>>({
    Vouchers: each(record<ClubVoucher>({ ModifiedDate: missing })),
  }),
});

const meal = record<MealSetting>({ equipmentTypes: orNull, mealTimings: orNull, applicableTravelDates: orNull });

/** Whoever isn't in the club has an empty record of it. */
const member: Trim<UserInfo> = (user) => (user.name ? { ...user, clubInfo: club(user.clubInfo) ?? {} } : user);

const fees = data(each(record<JourneyFee>({ data: record<JourneyFee['data']>({ amount: orMissing }) })));

const isPhone = (c: Context<Env>) => ['android', 'ios'].includes(c.req.header('os') ?? '');

/** By what the address holds. */
const answers: ByKey<Bare<never>> = {
  '/booking/getCurrent': data(booking),
  '/booking/contacts/primary': data(booking),
  '/booking/commit/update': data(booking),
  '/booking/cancelWithVoucher': data(booking),
  '/booking/retrieveBookingByPNR': record<BookingAnswer & TripAnswer>({ data: booking, bookingData: booking }),
  '/booking/create': record<CreateBookingAnswer>({
    data: (whole) => datedOtherwise(booking(whole)),
    errors: (errors) => (errors.length ? errors : null),
  }),
  '/booking/split': data<Booking>(({ recordLocator, contacts }) => ({
    recordLocator,
    contacts: { P: { name: contacts.P?.name } },
  })),
  '/booking/user': data<readonly UserBookingSummary[] | object>((list) =>
    Array.isArray(list) ? list.map(record<UserBookingSummary>({ bookingObj: missing })) : list,
  ),
  '/booking/cancelFee': fees,
  '/booking/modifyFee': fees,
  '/booking/convenienceFee': data<{ readonly feeAmount: number }>((fee) => (fee.feeAmount ? fee : {})),
  '/booking/isCancellationVoucherPresent': data<CancellationVoucher>((found) => (found.VoucherNumber ? found : null)),
  '/booking/boardingPassWithJourneyKey': data(
    record<JourneyPasses>({
      boardingPasses: each(
        record<BoardingPass>({ segments: each(record<BoardingPassSegment>({ departureGate: orBlank })) }),
      ),
    }),
  ),
  '/booking/ssrsForBooking': offers,
  '/booking/allSeatMaps': data(each(record<SegmentSeatMap>({ rows: () => null, columns: () => null }))),
  '/booking/seat/maps': data(each(seatMap)),
  '/booking/payments/voucher/': record<BookingAnswer & PaymentRestrictions>({
    data: booking,
    paymentBinSeries: orNull,
  }),
  '/search/availabilityLowFare': ([first, ...strips]: AvailabilityLowFareAnswer) => [
    first.data ? data(flights)(first) : first,
    ...strips.map(data(lowFares)),
  ],
  '/search/lowfare': data(lowFares),
  '/search/availability': data(flights),
  '/mealsMetaInfo/': data(
    record<MealsMetaInfo>({ mealsSetting: record<{ readonly meals: readonly MealSetting[] }>({ meals: each(meal) }) }),
  ),
  '/promocode/applyPromocode': data(
    record<{ readonly restrictions: PaymentRestrictions }>({
      restrictions: record<PaymentRestrictions>({ paymentBinSeries: orNull }),
    }),
  ),
  /** Only phones need a token of the gateway. */
  '/payment/createJuspayOrder': ({ juspay, ...order }: NewOrderRecord, c) =>
    isPhone(c) ? { ...order, juspay } : order,
  '/payment/makePayment': data(booking),
  '/payment/verifyOtpAndAddLoyaltyPoints': data(
    record<{ readonly bookingResponse: Booking }>({ bookingResponse: booking }),
  ),
  '/payment/pnrCredit': record<TripAnswer>({ bookingData: booking }),
  '/gc/': record<TripAnswer>({ bookingData: booking }),
  '/profile/currentUserInfo': data(member),
  '/profile/createWallet': data(member),
  '/profile/saveUserDetails': data(member),
  '/otp/verify': (answer: Verification) =>
    answer.data?.text ? answer : { status: 'FAILURE', data: { text: 'Please enter the code that we sent' } },
};

/** Changes whose answer nobody need read. */
const withoutBody = [
  '/booking/postPassengerDocuments',
  '/booking/webCommitPaxDetailsV2',
  '/booking/addGSTDetails',
  '/booking/deleteGSTDetails',
  '/booking/addSSRBulk',
  '/booking/deleteSSR',
  '/booking/insuranceFee',
  '/booking/addConfirmComment',
  '/booking/seat/assign',
  '/booking/seat/remove',
  '/booking/seat/cancelHoldBooking',
  '/booking/seat/confirmHoldBooking',
  '/booking/adjacentSeats',
  '/booking/deleteAdjacentSeats',
  '/booking/applyBenefits',
  '/booking/applyComboAddonBenefits',
  '/booking/updateBookingContactDetailsAndSsrs',
  '/booking/checkinForBooking',
  '/payment/resetPartialPaymentState',
  '/payment/removePendingPayments',
  '/payment/deleteVoucherPayment',
  '/payment/createHoldBooking',
  '/payment/editJuspayOrder',
  '/promocode/removePromocode',
  '/profile/resetPassword',
  '/profile/addPanCard',
  '/profile/updatePanCard',
];

/** Where refusals are known by their text, they come with any status. */
function asFailure(path: string, { statusText = '', ...others }: Partial<ErrorRecord>) {
  const isStoredSignIn = statusText === 'The stored sign-in has expired';
  const isKnown = /\/token$|\/profile\//.test(path) || statusText.includes('BookingWasModified');
  return isKnown && { ...others, status: 500, statusText: isStoredSignIn ? 'AgentNotFound' : statusText };
}

async function answerOf(c: Context<Env>) {
  const { req, res } = c;
  if (!res.ok) {
    if (req.path.endsWith('/booking/getCurrent')) return res.status === 404 && Response.json({ data: null });
    const failure = asFailure(req.path, await res.clone().json());
    return failure && Response.json(failure, { status: 500 });
  }
  if (req.method !== 'GET' && withoutBody.some((name) => req.path.includes(name))) return new Response(null);
  const name = Object.keys(answers).find((key) => req.path.includes(key));
  const bare = name && (answers[name] as Bare<unknown>);
  return bare && Response.json(bare(await res.json(), c));
}

export const answerBarely = createMiddleware<Env>(async (c, next) => {
  await next();
  const answer = c.req.path.startsWith('/api/') && (await answerOf(c));
  if (answer) c.res = answer;
});
