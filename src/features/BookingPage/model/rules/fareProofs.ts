import type { Booking, Passenger } from '#/types/booking';
import { specialFareOf } from '#/utils/booking/classification';
import { isLTCBooking } from '#/utils/booking/productClasses';

/** What a traveller of a special fare has to show at the airport. */
export interface FareProof {
  readonly documentTypeCode: string;
  readonly name: string;
  readonly numberLabel: string;
  /** Who issued it, or whose name it bears, is asked for as well. */
  readonly detail?: 'organizationName' | 'nameOnCertificate';
}

const numberLabel = 'Document Number';
const organization = { numberLabel, detail: 'organizationName' } as const;

/** By the SSR that marks the fare. */
const fareProofs: Readonly<Record<string, FareProof | undefined>> = {
  DFNS: { documentTypeCode: 'M', name: 'ARMED FORCES PERSONNEL ID', numberLabel },
  STUD: { documentTypeCode: 'S', name: 'STUDENT ID CARD', numberLabel: 'Student Id Card Number' },
  GEOT: { documentTypeCode: 'GVID', name: 'GOVERNMENT ID', ...organization },
  HCPF: { documentTypeCode: 'HPID', name: 'HEALTH PROFESSIONAL ID CARD', ...organization },
  WMSF: { documentTypeCode: 'WSID', name: 'WOMEN PROFESSIONAL ID CARD', ...organization },
  DDDF: {
    documentTypeCode: 'DDID',
    name: 'BENEFICIARY REFERENCE ID',
    numberLabel: 'Beneficiary Reference ID Number',
    detail: 'nameOnCertificate',
  },
};

/** Children fly at the fare of the vaccinated without a certificate. */
export function findFareProof(booking: Booking, passenger?: Passenger) {
  const fare = specialFareOf(booking) ?? '';
  const isExempt = fare === 'DDDF' && passenger?.passengerTypeCode === 'CHD';
  return isExempt || isLTCBooking(booking) ? undefined : fareProofs[fare];
}
