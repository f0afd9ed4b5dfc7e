import type { Booking } from '#/types/booking';
import type { ClaimedPnrRecord, ClaimPnrPassenger, ClaimResult } from '#/types/club';
import { bookingInfoStatus } from '#/utils/booking/codeLists';
import { updateMember, type Visitor } from '../visitors';
import { toBooking } from './bookingRecord';
import { earnPoints } from './clubAccount';
import { findMember, type Member } from './members';
import { journeysLeft, type Reservation } from './reservation';
import { ticketNumberOf } from './ticketNumber';
import { daysBetween } from './time';

const DAYS_TO_CLAIM = 180;
/** Later claims are looked into by the club's people. */
const DAYS_TO_CLAIM_AT_ONCE = 60;
const POINTS_FOR_EACH_FLIGHT = 250;
const POINTS_FOR_100_RUPEES = 4;

/** What the app tells apart of a claim's result. */
const codes = { failed: 0, claimedBefore: 1, otherName: 2, unknownNumber: 3, done: 5, tooLate: 6, noRecord: 8 };
const askedBefore = { code: codes.claimedBefore, status: '1', isAddPNRCalled: true };
const asked = { code: codes.done, status: '2', isAddPNRCalled: true };

const findBooking = ({ reservations }: Visitor, reference: string) =>
  reservations.get(reference) ?? [...reservations].find(([locator]) => ticketNumberOf(locator) === reference)?.[1];

type Name = Pick<ClaimPnrPassenger, 'FirstName' | 'LastName'>;

const isNamed = ({ info: { name } }: Member, { FirstName, LastName }: Name) =>
  name?.first.toLowerCase() === FirstName.toLowerCase() && name.last.toLowerCase() === LastName.toLowerCase();

/** The membership number that a booking holds: of the member who made it. */
function knownNumber({ members }: Visitor, { contact }: Reservation, traveller: Name) {
  const booker = members.find(({ info }) => contact?.customerNumber && info.customerNumber === contact.customerNumber);
  return (booker && isNamed(booker, traveller) && booker.info.clubInfo?.clubUserInfo?.MobileNumber) || null;
}

/** Every traveller once for each journey; nobody of a booking that was cancelled. */
export function listClaimPassengers(visitor: Visitor, reference: string): readonly ClaimPnrPassenger[] | undefined {
  const reservation = findBooking(visitor, reference.trim().toUpperCase());
  const journeys = reservation ? journeysLeft(reservation) : [];
  return reservation?.travellers.flatMap(({ passengerKey, name }) =>
    journeys.map((_, index) => {
      const traveller = { FirstName: name?.first ?? '', LastName: name?.last ?? '' };
      return {
        ...traveller,
        PNR: reservation.recordLocator ?? '',
        PassengerID: passengerKey,
        JourneyNumber: String(index + 1),
        CustomerNumber: '',
        Mobile: knownNumber(visitor, reservation, traveller),
      };
    }),
  );
}

const pointsFor = ({ breakdown, journeys, passengers }: Booking) =>
  POINTS_FOR_EACH_FLIGHT * journeys.length +
  Math.floor(breakdown.totalAmount / Object.keys(passengers).length / 100) * POINTS_FOR_100_RUPEES;

type Outcome = Pick<ClaimResult, 'code'> & Partial<ClaimResult>;

function judge({ members }: Visitor, entry: ClaimPnrPassenger, { info, journeys }: Booking, now: Date): Outcome {
  const member = findMember(members, entry.Mobile ?? '');
  if (!member) return { code: codes.unknownNumber };
  if (!member.info.clubInfo) return { code: codes.noRecord, status: 'Not a member' };
  if (!isNamed(member, entry)) return { code: codes.otherName };
  if (info.status === bookingInfoStatus.Hold) return { code: codes.noRecord };

  const today = now.toISOString();
  const daysAgo = daysBetween(journeys[0]?.designator.departure ?? today, today);
  const isClaimed = member.claims.some(({ PNR }) => PNR === entry.PNR);
  if (daysAgo < 0) return { code: codes.failed, status: 'Points can be claimed after the flight' };
  if (daysAgo > DAYS_TO_CLAIM) return { code: codes.tooLate };
  if (daysAgo > DAYS_TO_CLAIM_AT_ONCE) return isClaimed ? askedBefore : asked;
  return { code: isClaimed ? codes.claimedBefore : codes.done };
}

function recordClaim(
  member: Member,
  { journeys, stationsFullName }: Booking,
  PNR: string,
  outcome: Outcome,
  now: Date,
) {
  const { origin = '', destination = '' } = journeys[0]?.designator ?? {};
  const claim: ClaimedPnrRecord = {
    TransactionID: `${PNR}-${member.info.customerNumber}`,
    CreatedDate: now.toISOString(),
    Origin: `${stationsFullName[origin]} to ${stationsFullName[destination]}`,
    PNR,
    LoyaltyStatus: outcome.isAddPNRCalled ? 'In progress' : 'Points credited',
  };
  return { ...member, claims: [...member.claims, claim] };
}

/** Credits a flight's points to the member whose number the traveller gave. */
export function claimPoints(visitor: Visitor, entry: ClaimPnrPassenger, now: Date): ClaimResult {
  const reservation = visitor.reservations.get(entry.PNR);
  const known = listClaimPassengers(visitor, entry.PNR)?.find(({ PassengerID }) => PassengerID === entry.PassengerID);
  const result = { ...entry, status: '', isAddPNRCalled: false, emptyFFId: !known?.Mobile };
  if (!reservation || !known) return { ...result, code: codes.noRecord };

  const booking = toBooking(reservation, now);
  const outcome = judge(visitor, { ...known, Mobile: entry.Mobile }, booking, now);
  const member = findMember(visitor.members, entry.Mobile ?? '');
  if (member && outcome.code === codes.done) {
    const claimed = recordClaim(member, booking, entry.PNR, outcome, now);
    const departure = booking.journeys[0]?.designator.departure ?? now.toISOString();
    const movement = { points: pointsFor(booking), pnr: entry.PNR, departure, remarks: 'Claim' };
    updateMember(visitor, outcome.isAddPNRCalled ? claimed : earnPoints(claimed, movement));
  }
  return { ...result, ...outcome };
}
