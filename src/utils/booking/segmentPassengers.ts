import type { AddonType } from '#/types/addons';
import type { Booking, Passenger, PassengerSegment, Segment } from '#/types/booking';
import { ADDONS, getSSRType } from './addonCatalogue';
import { netAmount } from './charges';
import { drinksCode, extraPieceBaggagesCode } from './codeLists';
import { ADJACENT_SEAT_FEE_CODE, INSURANCE_FEE_KEY } from './feeCodes';
import { getPassengerLabel } from './passengers';
import { keepsSeatsEmpty, marketOf } from './segments';
import { SPECIAL_CAT_SSR_CODES_LABELS } from './specialFares';
import { BAR_SSR_KEY, EXTRA_SEAT_SSR_CODES } from './ssrCodes';
import { nameOf } from './travellerNames';

export interface PassengerSegmentInfo {
  readonly fullName: string;
  readonly typeLabel?: string;
  readonly seat: string;
  readonly specialServices: string;
  readonly paxKey: string;
  readonly passengerTypeCode: string;
  readonly liftStatus: number;
  readonly isBoardingPassGenerated: boolean;
  readonly isAutoCheckin: boolean;
  readonly adjacentSeats: readonly string[];
  readonly infantFullName?: string;
  readonly infantTitle?: string;
}

const [, TWO_PIECES] = extraPieceBaggagesCode;

function nameOnTrip(type: AddonType, code: string) {
  const { onTrip } = ADDONS[type];
  return typeof onTrip === 'string' ? onTrip : onTrip?.[code];
}

/** What a code can be told as. Drinks are meals too, so a second drink tells "Meals". */
function namesOf(code: string) {
  const type = getSSRType({ ssrCode: code });
  if (!type) return [SPECIAL_CAT_SSR_CODES_LABELS[code]];
  return [drinksCode.includes(code) ? nameOnTrip(BAR_SSR_KEY, code) : undefined, nameOnTrip(type, code)];
}

/** The services held on a segment, in the order in which the backend lists them, each told once. */
function getServices(codes: readonly string[], adjacentSeats: readonly string[]) {
  const told = new Set<string>();

  return codes.flatMap((code) => {
    const name = namesOf(code).find((candidate) => candidate && !told.has(candidate));
    if (!name || (EXTRA_SEAT_SSR_CODES.includes(code) && adjacentSeats.length === 0)) return [];
    told.add(name);
    return extraPieceBaggagesCode.includes(code) ? `${name} (${code === TWO_PIECES ? 2 : 1})` : name;
  });
}

const joinServices = (services: readonly string[]) =>
  services.reduce((text, service) => {
    if (!text) return service;
    return service.startsWith('(') ? `${text} ${service}` : `${text}, ${service}`;
  }, '');

/** The seats kept empty beside the passenger, as the fee for them notes. It may be for an earlier flight. */
function getAdjacentSeats({ passengerKey, fees }: Passenger, segment: Segment) {
  if (!keepsSeatsEmpty(segment, passengerKey)) return [];
  const notes = fees.filter(({ code }) => code === ADJACENT_SEAT_FEE_CODE).map(({ note }) => note?.split('$') ?? []);
  return notes.findLast((fields) => fields[3] === marketOf(segment))?.[2]?.split(', ') ?? [];
}

const getInsurances = ({ fees }: Passenger) =>
  fees
    .filter(({ code }) => code === INSURANCE_FEE_KEY)
    .filter(({ serviceCharges }) => netAmount(serviceCharges.filter(({ code }) => code === INSURANCE_FEE_KEY)) > 0)
    .map(() => nameOnTrip('insuranceAddon', INSURANCE_FEE_KEY) ?? '');

function getInfantInfo({ infant }: Passenger) {
  if (!infant?.name) return {};
  const isBoy = infant.gender === 1;
  return {
    infantFullName: `${infant.name.first} ${infant.name.last} (Infant, ${isBoy ? 'Male' : 'Female'})`,
    infantTitle: isBoy ? 'Master' : 'Miss',
  };
}

function getSegmentInfo(
  passenger: Passenger,
  { seats, ssrs, liftStatus }: PassengerSegment,
  adjacentSeats: readonly string[],
): PassengerSegmentInfo {
  const codes = ssrs.map(({ ssrCode }) => ssrCode);
  const services = [...getServices(codes, adjacentSeats), ...getInsurances(passenger)];

  return {
    fullName: nameOf(passenger),
    typeLabel: getPassengerLabel(passenger),
    seat: seats[0]?.unitDesignator ?? '-',
    specialServices: joinServices(services) || '-',
    paxKey: passenger.passengerKey,
    passengerTypeCode: passenger.passengerTypeCode,
    liftStatus,
    isBoardingPassGenerated: liftStatus === 1,
    isAutoCheckin: codes.includes('AUTC'),
    adjacentSeats,
    ...getInfantInfo(passenger),
  };
}

/** What each named passenger holds on the segment. Blocked seats belong to a journey's only segment. */
export const getPassengersInfoSegmentWise = (
  passengers: Booking['passengers'],
  segment: Segment,
  isOnlySegment: boolean,
) =>
  Object.values(passengers).flatMap((passenger) => {
    const held = segment.passengerSegment[passenger.passengerKey];
    if (!passenger.name || !held) return [];
    return getSegmentInfo(passenger, held, isOnlySegment ? getAdjacentSeats(passenger, segment) : []);
  });
