import type { OtpPurpose } from '#/types/club';
import type { StoredUserDetails } from '#/types/user';
import { startMembers } from './data/members';
import { credits, giftCards } from './data/prepaid';
import type { Member } from './domain/members';
import type { SentCode } from './domain/oneTimeCodes';
import type { Reservation } from './domain/reservation';
import { sampleReservations } from './domain/sampleReservations';
import { GameBook } from './games';
import { Refusal } from './refusal';

/** One visitor's own copy of the airline: what they change, nobody else sees. */
export interface Visitor {
  members: readonly Member[];
  /** The customer number of the signed-in member. */
  signedIn?: string;
  /** The last one-time password for each purpose. */
  readonly codes: Map<OtpPurpose, SentCode>;
  /** What is left on gift cards, by number, and of the credit of cancelled bookings, by record locator. */
  readonly prepaid: Map<string, number>;
  /** The one of all visitors: a prize can be won in one session and spent in another. */
  readonly games: GameBook;
  /** What was committed, by record locator. */
  readonly reservations: Map<string, Reservation>;
  /** The name under which several visitors share their trips, as two phones do in life. */
  readonly airline?: string;
  /** The reservation being made, shown or changed, with all that is not committed yet. */
  current?: Reservation;
}

const newVisitor = (now: Date, games: GameBook): Visitor => ({
  games,
  members: startMembers(now),
  codes: new Map(),
  prepaid: new Map([...giftCards, ...credits].map(({ key, amount }) => [key, amount])),
  reservations: new Map(sampleReservations(now).map((reservation) => [reservation.recordLocator ?? '', reservation])),
});

export const memberOf = ({ members, signedIn }: Visitor) =>
  members.find(({ info }) => signedIn && info.customerNumber === signedIn);

/** The reservation that the visitor works on. */
export function currentOf({ current }: Visitor) {
  if (!current) throw new Refusal(404, 'nsk-server:BookingNotFound');
  return current;
}

/** Whether nobody else has changed a booking since it was opened. */
export function isUpToDate({ reservations }: Visitor, { recordLocator, revision }: Reservation) {
  const known = reservations.get(recordLocator ?? '');
  return !known || known.revision === revision;
}

export function refuseOutdated(visitor: Visitor, reservation: Reservation) {
  if (!isUpToDate(visitor, reservation)) throw new Refusal(409, 'nsk-server:BookingWasModified');
}

/** Keeps a booking as it is now, and goes on with it, unless somebody else has changed it since it was opened. */
export function keepReservation(visitor: Visitor, changed: Reservation) {
  refuseOutdated(visitor, changed);
  const { recordLocator, revision = 0 } = changed;
  const kept = { ...changed, revision: revision + 1 };
  visitor.reservations.set(recordLocator ?? '', kept);
  visitor.current = kept;
  return kept;
}

/** Changes a booking at once. What the visitor has chosen for it stays beside it, still to be paid. */
export function changeBooked(visitor: Visitor, change: (reservation: Reservation) => Reservation) {
  const current = currentOf(visitor);
  refuseOutdated(visitor, current);
  const booked = visitor.reservations.get(current.recordLocator ?? '');
  const { revision } = booked ? keepReservation(visitor, change(booked)) : current;
  visitor.current = { ...change(current), revision };
}

export function updateMember(visitor: Visitor, changed: Member) {
  visitor.members = visitor.members.map((member) =>
    member.info.customerNumber === changed.info.customerNumber ? changed : member,
  );
}

/** Finds visitors by their session token and, for members who come back later, by their stored details. */
export class Visitors {
  readonly games = new GameBook();
  private readonly byToken = new Map<string, Visitor>();
  private readonly shared = new Map<string, Visitor['reservations']>();
  private readonly stored = new Map<string, { readonly visitor: Visitor; readonly customerNumber?: string }>();

  find(token = '') {
    return this.byToken.get(token);
  }

  private welcome(now: Date, airline?: string): Visitor {
    const visitor = newVisitor(now, this.games);
    if (!airline) return visitor;
    const reservations = this.shared.get(airline) ?? visitor.reservations;
    this.shared.set(airline, reservations);
    return { ...visitor, airline, reservations };
  }

  /** Goes on with the session of a token. Where it isn't the visitor's, they get one of their own with its booking. */
  open(now: Date, token = '', known?: Visitor, airline?: string) {
    const found = this.find(token);
    const visitor = known ?? found ?? this.welcome(now, airline);
    if (found === visitor) return { token, visitor };
    if (found?.current) visitor.current = found.current;
    const newToken = crypto.randomUUID();
    this.byToken.set(newToken, visitor);
    return { token: newToken, visitor };
  }

  /** Signing in takes all along but the guest's session, which stays with its token. */
  signIn(guest: Visitor, customerNumber?: string) {
    const token = crypto.randomUUID();
    const visitor: Visitor = {
      ...guest,
      signedIn: customerNumber,
      codes: new Map(guest.codes),
      prepaid: new Map(guest.prepaid),
      reservations: guest.airline ? guest.reservations : new Map(guest.reservations),
    };
    this.byToken.set(token, visitor);
    guest.current = undefined;
    return { token, visitor };
  }

  /** For services that know no session. */
  findReservation(recordLocator: string, isWanted = (_: Reservation) => true) {
    return [...this.byToken.values()]
      .reverse()
      .map(({ reservations }) => reservations.get(recordLocator))
      .find((reservation) => reservation && isWanted(reservation));
  }

  close(token = '') {
    this.byToken.delete(token);
  }

  /** What the device keeps so that the signed-in member need not sign in again. */
  remember(visitor: Visitor): StoredUserDetails {
    const key = crypto.randomUUID();
    this.stored.set(key, { visitor, customerNumber: visitor.signedIn });
    return { key };
  }

  recall({ key }: StoredUserDetails) {
    const entry = this.stored.get(String(key));
    if (!entry) throw new Refusal(401, 'The stored sign-in has expired');
    entry.visitor.signedIn = entry.customerNumber;
    return entry.visitor;
  }

  forget(visitor: Visitor) {
    for (const [key, entry] of this.stored) if (entry.visitor === visitor) this.stored.delete(key);
  }
}
