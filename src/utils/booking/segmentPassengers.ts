import type { Booking, Passenger, PassengerSegment, Segment } from '#/types/booking';
import { netAmount } from './charges';
import { carryonBoardCode, drinksCode, excessBaggagesCode, extraPieceBaggagesCode, mealsCode } from './codeLists';
import { ADJACENT_SEAT_FEE_CODE, INSURANCE_FEE_KEY } from './feeCodes';
import { getPassengerLabel } from './passengers';
import { keepsSeatsEmpty, marketOf } from './segments';
import { SPECIAL_CAT_SSR_CODES_LABELS } from './specialFares';
import { EXTRA_SEAT_SSR_CODES, SPECIAL_ASSISTANCE_SSR_LABELS } from './ssrCodes';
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

/** Told once, however many of the codes a passenger holds. Drinks are meals too, so a second drink tells "Meals". */
const GROUPED_SERVICES: readonly { readonly codes: readonly string[]; readonly text: string }[] = [
  { codes: drinksCode, text: 'Alcohol' },
  { codes: mealsCode, text: 'Meals' },
  { codes: excessBaggagesCode, text: 'Excess Baggage' },
  { codes: extraPieceBaggagesCode, text: 'Additional Bags' },
  { codes: carryonBoardCode, text: 'Carry More On-board' },
  { codes: ['PCBF'], text: 'Priority Services' },
  { codes: ['EXCB'], text: 'Excess Cabin Baggage' },
  { codes: ['ZXXL'], text: 'Zero Cancellation' },
  { codes: ['BRBP'], text: 'Holdsafe' },
];

const SERVICES: Readonly<Record<string, string>> = {
  ...SPECIAL_CAT_SSR_CODES_LABELS,
  ...SPECIAL_ASSISTANCE_SSR_LABELS,
  TASR: 'TarlaAssurance',
  STML: 'Seat Meal Combo',
  TPLS: 'TarlaPlus',
  TLCR: 'Tarla Credit',
  BLND: 'Visually Impaired',
  BLNE: '(Escorted)',
  BLNU: '(Unescorted)',
  MUTE: 'Speech Impaired',
  DEAF: 'Hearing Impaired',
};

/** The services held on a segment, in the order in which the backend lists them. */
function getServices(codes: readonly string[], adjacentSeats: readonly string[]) {
  const told = new Set<string>();

  return codes.flatMap((code) => {
    const group = GROUPED_SERVICES.find(({ codes: grouped, text }) => grouped.includes(code) && !told.has(text));
    if (group) {
      told.add(group.text);
      return group.codes === extraPieceBaggagesCode ? `${group.text} (${code === 'XTB2' ? 2 : 1})` : group.text;
    }
    if (EXTRA_SEAT_SSR_CODES.includes(code)) return adjacentSeats.length ? `Extra Seats ${code.at(-1)}` : [];
    return SERVICES[code] ?? [];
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
    .map(() => 'Travel Assistance');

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
