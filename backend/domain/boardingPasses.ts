/*
 * Makes boarding passes from a booking, for the app as data and for the PDFs as paths and lines of
 * text. passesFor and passDocument both go through passesOnJourney, which picks the checked-in
 * passengers of each segment and has passesOn build their passes, with codeText for the code.
 * documentPaths builds no passes but names the files, and passDocument later finds the pass by
 * that same name. Nothing is stored: passes are worked out anew from the booking on each call.
 */
import type { BoardingPass, BoardingPassRequest, PassDocumentsRequest } from '#/types/boardingPass';
import type { Booking, Journey, Passenger, PersonName, Segment } from '#/types/booking';
import { isInfantsPass } from '#/utils/booking/passengers';
import { findJourney, marketOf, segmentsOf } from '#/utils/booking/segments';
import { Refusal } from '../refusal';
import type { Member } from './members';
import { addMinutes, daysBetween } from './time';

const BOARDING_BEGINS = 45;
/**
 * The gate is worked out from the flight number, so it stays the same on each call: 6064 % 30 is
 * 4, which gives gate 5. Results run from 1 to 30.
 */
const GATES = 30;
/** Kilograms. */
const baggage = { domestic: 15, international: 30 };

/**
 * Cuts as well as fills, so a long name can't push the fields behind it out of place.
 * padded('abc', 5) gives "ABC" and two spaces.
 */
const padded = (text: string, length: number) => text.toUpperCase().slice(0, length).padEnd(length);

/**
 * Counts from 1, not 0: 1 January is day 1, and 11 April is day 101 in a common year.
 */
const dayOfYear = (time: string) => daysBetween(`${time.slice(0, 4)}-01-01`, time) + 1;

/** What airports read, in places of fixed length: "M1SHARMA/PRIYA        EGULFAM DELDXBZV 0101 064Y012A0001 100". */
function codeText({ first, last }: PersonName, booking: Booking, segment: Segment, seat: string, sequence: string) {
  const { designator, identifier } = segment;
  // With three-letter station codes the parts add up to 60 characters, and their order and widths
  // are the format. padStart fills but doesn't cut, so a seat must fit in four characters. Seat
  // "12A" becomes "012A", an infant's "INF" becomes "0INF" and no seat becomes "0000". Sequence 1
  // becomes "0001" and a space.
  return [
    'M1',
    padded(`${last}/${first}`, 20),
    `E${padded(booking.recordLocator ?? '', 7)}`,
    marketOf(segment),
    padded(identifier.carrierCode, 3),
    identifier.identifier.padStart(4, '0').padEnd(5),
    String(dayOfYear(designator.departure)).padStart(3, '0'),
    `Y${seat.padStart(4, '0')}`,
    sequence.padStart(4, '0').padEnd(5),
    '100',
  ].join('');
}

/** The pass of a passenger, and that of the infant on their lap. */
function passesOn(booking: Booking, segment: Segment, passenger: Passenger, members: readonly Member[], now: string) {
  const { designator, identifier, international, passengerSegment } = segment;
  const { passengerKey, name, info, infant } = passenger;
  const { seats = [], ssrs = [] } = passengerSegment[passengerKey] ?? {};
  // The place in the booking, not the order of check-in, sets the sequence, so it is the same on
  // all segments. The second passenger has 2 and the infant on their lap 102.
  const place = Object.keys(booking.passengers).indexOf(passengerKey);
  // Members are matched by exact first and last name, and the match supplies nothing but the tier.
  const member = members.find(({ info: { name: own } }) => own?.first === name?.first && own?.last === name?.last);
  const people = [
    { person: name, dateOfBirth: info.dateOfBirth, seat: seats[0]?.unitDesignator, sequence: place + 1 },
    { person: infant?.name, dateOfBirth: infant?.dateOfBirth ?? null, seat: undefined, sequence: place + 101 },
  ];
  return people.flatMap(({ person, dateOfBirth, seat, sequence }): BoardingPass[] => {
    if (!person) return [];
    // Compares the objects, not their text, so an infant who has the same name as the adult is
    // still told apart. The infant's pass keeps the adult's passengerKey but has no seat, services
    // or tier.
    const isInfant = person !== name;
    return [
      {
        qrCodeData: codeText(person, booking, segment, isInfant ? 'INF' : (seat ?? ''), String(sequence)),
        passengerKey,
        passenger: { name: person, dateOfBirth },
        clientTier: isInfant ? null : (member?.info.clubInfo?.clubWalletInfo?.Current_Tier ?? null),
        baggageAllowances: international ? baggage.international : baggage.domestic,
        segments: [
          {
            designator,
            identifier,
            international,
            hasInfant: !isInfant && infant !== null,
            // Known on the day of the flight.
            departureGate:
              designator.departure.slice(0, 10) === now.slice(0, 10)
                ? String((Number(identifier.identifier) % GATES) + 1)
                : null,
            boardingTime: addMinutes(designator.departure, -BOARDING_BEGINS),
            legs: [
              {
                seat: seat ? { designator: seat } : undefined,
                ssrs: isInfant ? [] : ssrs.map(({ ssrCode }) => ({ ssrCode })),
                boarding: { boardingSequence: String(sequence), boardingZone: '1' },
              },
            ],
          },
        ],
      },
    ];
  });
}

/** Only who is checked in has a pass. */
const isCheckedIn = ({ passengerSegment }: Segment, passengerKey: string) =>
  passengerSegment[passengerKey]?.liftStatus === 1;

/**
 * Ordered by segment, then by passenger. Keys that are unknown or not checked in are passed over
 * without an error; callers decide what an empty result means.
 */
const passesOnJourney = (
  booking: Booking,
  { segments }: Journey,
  passengerKeys: readonly string[],
  members: readonly Member[],
  now: string,
) =>
  segments.flatMap((segment) =>
    Object.values(booking.passengers)
      .filter(({ passengerKey }) => passengerKeys.includes(passengerKey) && isCheckedIn(segment, passengerKey))
      .flatMap((passenger) => passesOn(booking, segment, passenger, members, now)),
  );

/** The passes for one journey. */
export function passesFor(
  booking: Booking,
  { journeyKey, passengerKeys }: Pick<BoardingPassRequest, 'journeyKey' | 'passengerKeys'>,
  members: readonly Member[],
  now: string,
) {
  const journey = findJourney(booking, journeyKey);
  const passes = journey ? passesOnJourney(booking, journey, passengerKeys, members, now) : [];
  // An unknown journey ends here too, with the same refusal as one that nobody asked for is
  // checked in to.
  if (passes.length === 0) throw new Refusal(400, 'nsk-server:NotCheckedIn');
  return passes;
}

/**
 * Used both to write the paths and to find the pass again, so a change here changes both sides
 * together.
 */
const documentName = (segment: Pick<Segment, 'designator'>, isInfant: boolean) =>
  `${marketOf(segment, '-')}${isInfant ? '-Infant' : ''}`;

/** Where the PDFs stand that a request asks for: "MCFBRFQ-/DEL-BOM-Infant.pdf". */
export function documentPaths(booking: Booking, { segmentKeyList, PassengerNumberList }: PassDocumentsRequest) {
  // A key is the departure day without hyphens followed by the market: a flight from DEL to BOM on
  // 2024-05-09 is "20240509DELBOM".
  const asked = segmentsOf(booking).filter((segment) =>
    segmentKeyList.includes(segment.designator.departure.slice(0, 10).replaceAll('-', '') + marketOf(segment)),
  );
  // No list means all passengers, but an empty list matches nobody.
  const isAsked = ({ name }: Passenger) =>
    !PassengerNumberList ||
    PassengerNumberList.some(({ firstName, lastName }) => firstName === name?.first && lastName === name.last);
  return asked.flatMap((segment) =>
    Object.values(booking.passengers)
      .filter((passenger) => isAsked(passenger) && isCheckedIn(segment, passenger.passengerKey))
      .flatMap(({ passengerKey, infant }) =>
        (infant ? [false, true] : [false]).map((isInfant) => `${passengerKey}/${documentName(segment, isInfant)}.pdf`),
      ),
  );
}

/** What the PDF of that name tells, line by line, and its code. */
export function passDocument(booking: Booking, passengerKey: string, name: string, now: string) {
  // The name comes without ".pdf". Passes for all journeys are rebuilt and compared by name; as no
  // members are handed in, their tier is null, which the document doesn't show.
  const pass = booking.journeys
    .flatMap((journey) => passesOnJourney(booking, journey, [passengerKey], [], now))
    .find((candidate) => {
      const [segment] = candidate.segments;
      return segment && documentName(segment, isInfantsPass(booking, candidate)) === name;
    });
  const [flight] = pass?.segments ?? [];
  if (!pass || !flight) throw new Refusal(404, 'No record found');
  const { first, last } = pass.passenger.name;
  const lines = [
    'Velora boarding pass',
    `${first} ${last}`,
    `PNR: ${booking.recordLocator}`,
    name,
    `Departure: ${flight.designator.departure}`,
    `Boarding: ${flight.boardingTime}`,
  ];
  return { lines, code: pass.qrCodeData };
}
