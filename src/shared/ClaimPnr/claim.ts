import type { ClaimPnrPassenger, ClaimResult } from '#/types/club';
import type { CountryInfo } from '#/types/country';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { isMobileNumberOf } from '#/utils/validations';

/** Somebody whose points may be claimed, perhaps after an attempt that failed. */
export type Claimant = ClaimPnrPassenger & Partial<ClaimResult>;

export interface TypedNumber {
  readonly country: CountryInfo;
  readonly number: string;
}

/** By `claimantKey`. */
export type TypedNumbers = Readonly<Record<string, TypedNumber>>;

export const claimantKey = ({ PNR, PassengerID }: Claimant) => `${PNR} ${PassengerID}`;

const CLAIMED_BEFORE = 1;
const NAME_DIFFERS = 2;
const NUMBER_UNKNOWN = 3;
const ACCEPTED = 5;
const isCorrectable = ({ code }: Claimant) => code === NAME_DIFFERS || code === NUMBER_UNKNOWN;

/** Everybody once, though the backend names them for each journey. */
export const claimantsOf = (passengers: readonly Claimant[]) =>
  passengers.filter(
    ({ FirstName, LastName }, index) =>
      passengers.findIndex((other) => other.FirstName === FirstName && other.LastName === LastName) === index,
  );

/** The membership number came with the booking. */
export const hasOwnNumber = ({ Mobile, emptyFFId }: Claimant) => Boolean(Mobile) && !emptyFFId;

export const mayEdit = (claimant: Claimant) => !hasOwnNumber(claimant) || isCorrectable(claimant);

/** What stands in the field: the number that came with the booking until another one is typed. */
export const numberOf = (claimant: Claimant, typed: TypedNumbers): TypedNumber =>
  typed[claimantKey(claimant)] ?? { country: defaultCountryInfo, number: claimant.Mobile ?? '' };

/** Whose number has to be typed again, or at all where nobody has one. */
export function findWrongNumber(claimants: readonly Claimant[], typed: TypedNumbers) {
  if (claimants.every((claimant) => !numberOf(claimant, typed).number)) return claimants[0];
  return claimants.find((claimant) => {
    const { country, number } = numberOf(claimant, typed);
    return !hasOwnNumber(claimant) && number !== '' && !isMobileNumberOf(country, number);
  });
}

/** Only who has a number takes part. */
export const claimRequest = (claimants: readonly Claimant[], typed: TypedNumbers) => ({
  passengerList: claimants.flatMap((claimant): ClaimPnrPassenger[] => {
    const { country, number } = numberOf(claimant, typed);
    if (!number) return [];
    const { PNR, PassengerID, JourneyNumber, CustomerNumber, FirstName, LastName } = claimant;
    const Mobile = hasOwnNumber(claimant) ? number : country.dial_code.slice(1) + number;
    return [{ PNR, PassengerID, JourneyNumber, CustomerNumber, FirstName, LastName, Mobile }];
  }),
});

const failed = 'We are unable to process your request at this moment.\nPlease try again after some time...';

const textsByCode: Readonly<Record<number, string>> = {
  [CLAIMED_BEFORE]: 'Request for this PNR is already Submitted',
  [NAME_DIFFERS]: 'Booking name does not match with the passenger name',
  [NUMBER_UNKNOWN]: 'Mobile No. is not registered as a TarlaClub member',
  [ACCEPTED]: 'Request for this PNR is Submitted successfully',
  6: 'Out of claim period (180 days)',
  8: 'No Record Found',
};

const textsOfLaterClaims: Readonly<Record<string, string>> = {
  1: 'Request for this PNR is already Submitted.',
  2: 'Request for this PNR is Submitted successfully.',
};

export function resultText({ code, status, isAddPNRCalled }: ClaimResult) {
  if (isAddPNRCalled) return textsOfLaterClaims[status] ?? failed;
  if (status) return code === 8 ? 'Passenger not registered as TarlaClub Member' : status;
  return textsByCode[code] ?? failed;
}

/** The points have come, or will. */
export const isAccepted = ({ code, status, isAddPNRCalled }: ClaimResult) =>
  isAddPNRCalled ? status in textsOfLaterClaims : code === ACCEPTED || code === CLAIMED_BEFORE;

/** Another number may help. */
export const canBeCorrected = (results: readonly ClaimResult[]) =>
  results.some((result) => isCorrectable(result) && result.emptyFFId);
