/*
 * Turns flat tracking parameters into the nested page object that the tag rules read. A constant
 * tree holds the shape, with a parameter name at each leaf, and the parameter type is derived from
 * those leaves, so an entry is added or renamed in the tree alone. One recursive walk copies the
 * tree and swaps each name for its value. No state is kept: a call returns a fresh object, and the
 * caller decides where to put it.
 */
import type { SearchParams } from '#/types/search';

type DigitalValue = string | number | boolean | null | SearchParams | readonly DigitalValue[];

/** The page data object as the tracker's rules read it. Each place names the parameter that fills it. */
const PLACES = {
  trip: {
    booking: {
      routeOption: 'trpBkngRouteOption',
      flow: 'trpBkngRouteFlow',
      date: 'trpBkngDate',
      routeDetails: 'trpBkngRouteDetails',
      flightSegments: 'trpBkngFlightSegments',
      genderDetails: 'trpBkngGenderDetails',
      email: 'trpBkngEmail',
      mobile: 'trpBkngMobile',
      gstInfo: 'trpBkngGstInfo',
      paymentMethod: 'trpBkngPaymentMethod',
      PNR: 'trpBkngPnr',
      eTicket: 'trpBkngETicket',
      tripAmount: 'trpBkngTripAmount',
      failureReason: 'trpBkngFailureReason',
      passengerDetails: 'trpBkngPassengerDetails',
      noOfPassengers: 'trpBkngNoOfPassengers',
      baseFare: 'trpBkngBaseFare',
      taxes: 'trpBkngTaxes',
      covFee: 'trpBkngCovFee',
      traInsu: 'trpBkngTraInsu',
      lanuge: 'trpBkngLanuge',
      prioCheckPreferBag: 'trpBkngPrioCheckPreferBag',
      seatAndMeal: 'trpBkngSeatAndMeal',
      prioCheckin: 'trpBkngPrioCheckin',
      preferBag: 'trpBkngPreferBag',
      prevo: 'trpBkngPrevo',
      infant: 'trpBkngInfant',
      tarlaMax: 'trpBkngTarlaMax',
      MEAL: 'trpBkngMeal',
      SEAT: 'trpBkngSeat',
      BAG: 'trpBkngBag',
      cancelCharge: 'trpCancelCharge',
    },
  },
  page: {
    pageInfo: { pageName: 'pgPgInfoPageName', PCBanner: 'pgPgInfoPCBanner', GAlink: 'pgPgInfoGAlink' },
    myTrips: { tabs: 'pgMytrpsTabs' },
    category: { primaryCategory: 'pgCtgryPrimaryCategory' },
    banner: { position: 'pgBnrPosition', link: 'pgBnrLink' },
    footer: { link: 'pgFtrLink' },
    mobile: { app: 'pgMblApp' },
    social: { media: 'pgSclMedia' },
    bottom: { navIcons: 'pgBtmNavIcons' },
    flight: { date: 'pgFlghtDate', number: 'pgFlghtNumber' },
    header: { link: 'pgHdrLink' },
    plan: { travel: 'pgPlnTravel' },
    search: { flights: 'pgSrchFlights' },
    hotel: { packages: 'pgHtlPackages' },
    tarla: { xperience: 'pgTrlXperience', club: 'pgTrlClub' },
  },
  user: {
    login: { id: 'usrLgnId', source: 'usrLgnSource' },
    enrollment: { source: 'usrEnrlmntSource' },
    error: { name: 'usrErrName' },
  },
  flight: {
    booking: {
      route: 'flghtBkngRoute',
      flightType: 'flghtBkngFlightType',
      origin: 'flghtBkngOrigin',
      destination: 'flghtBkngDestination',
      arrivalDate: 'flghtBkngArrivalDate',
      departureDate: 'flghtBkngDepartureDate',
      class: 'flghtBkngClass',
      seatSelected: 'flghtBkngSeatSelected',
      mealSelected: 'flghtBkngMealSelected',
      baggageSelected: 'flghtBkngBaggageSelected',
      tripDuration: 'flghtBkngTripDuration',
      isSeatSelected: 'flghtBkngIsSeatSelected',
      isMealSelected: 'flghtBkngIsMealSelected',
      isBaggageSelected: 'flghtBkngIsBaggageSelected',
      isVLAssuranceSelected: 'flghtBkngIsVLAssuranceSelected',
      noOfPassengers: 'flghtBkngNoOfPassengers',
      noOfMeals: 'flghtBkngNoOfMeals',
      noOfSeats: 'flghtBkngNoOfSeats',
      noOfBagges: 'flghtBkngNoOfBagges',
      noOfTarlaAssurance: 'flghtBkngNoOfTarlaAssurance',
      promoCode: 'flghtBkngPromocode',
      isGiftCard: 'flghtBkngIsGiftCard',
      giftCardamount: 'flghtBkngGiftCardamount',
      searchresults: 'flghtSearchResults',
    },
  },
} as const;

/**
 * Collects the string literals at the ends of a nested object type into one union, by indexing
 * each level with its own keys. This needs the tree to be declared as const: with plain string
 * leaves the union would widen to string, and misspelt parameters would pass.
 */
type Leaves<T> = T extends string ? T : { [K in keyof T]: Leaves<T[K]> }[keyof T];
type Parameter = Leaves<typeof PLACES>;

/** What is known of the page, the booking and the visitor, by the tracker's flat names. */
export type DigitalDataParams = { readonly [name in Parameter]?: DigitalValue };

/**
 * A branch may nest to any depth; a string ends it.
 */
interface Places {
  readonly [name: string]: Parameter | Places;
}

/**
 * The index type admits undefined because a place whose parameter is missing keeps its name
 * without a value.
 */
export interface DigitalData {
  [name: string]: DigitalValue | DigitalData | undefined;
  /** The last event. */
  events?: string;
}

/**
 * Walks the tree and not the parameters, so a missing parameter leaves its name in place with
 * undefined, and a key that the tree doesn't mention is dropped. Given only trpBkngPnr 'ABC123',
 * trip.booking.PNR is 'ABC123' and trip.booking.email is undefined.
 */
const fill = (places: Places, params: DigitalDataParams): DigitalData =>
  Object.fromEntries(
    Object.entries(places).map(([name, place]) => [
      name,
      typeof place === 'string' ? params[place] : fill(place, params),
    ]),
  );

/**
 * Two parameters lose their empty values: 0, '', false and null become undefined. A cancel charge
 * of 0 thus has no value, while trpBkngTaxes of 0 stays 0. Both overrides must follow the spread,
 * or the raw values would win.
 */
export const buildDigitalData = (params: DigitalDataParams) =>
  fill(PLACES, {
    ...params,
    trpCancelCharge: params.trpCancelCharge || undefined,
    flghtSearchResults: params.flghtSearchResults || undefined,
  });
