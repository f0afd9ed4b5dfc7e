/*
 * Sorts the passengers' fees under fixed headings and adds up what each contributes. A fee passes
 * an ordered chain of tests, and the first match decides both its heading and whether the net
 * amount, the first charge or a charge of one type counts. Fees that no test claims go to the
 * other charges unless their code is known. The fees of infants are also totalled on their own,
 * with another pricing helper.
 */
import type { Booking, PassengerFee } from '#/types/booking';
import {
  amountOfType,
  feesOf,
  netAmount,
  PASSENGER_FARE_SERVICE_CHARGE_TPYE,
  priceWithDiscounts,
  sum,
} from './charges';
import { KNOWN_FEE_CODES } from './feeCodes';

const { Discount, ServiceCharge } = PASSENGER_FARE_SERVICE_CHARGE_TPYE;

/**
 * These keys define `Heading` too, so a new heading has to start here before the tables below can
 * name it.
 */
const NO_FEES = {
  convenienceAmountPaid: 0,
  insuranceFeePaid: 0,
  zeroCancellation: 0,
  blueribbonbag: 0,
  tarlaCredit: 0,
  coronaTest: 0,
  rvadFee: 0,
  travelCertificate: 0,
  nameChangeFee: 0,
  modificationFeePaid: 0,
  emptyAdjucentSeats: 0,
  fareLockFee: 0,
  cancellationFee: 0,
  otherCharges: 0,
};

type Heading = keyof typeof NO_FEES;

/** Fees that count with their net amount. */
const HEADINGS: Readonly<Record<string, Heading>> = {
  INSR: 'insuranceFeePaid',
  ZXSF: 'zeroCancellation',
  ZISF: 'zeroCancellation',
  blueRibbonBag: 'blueribbonbag',
  tarlaCredit: 'tarlaCredit',
  RTSF: 'coronaTest',
  EXSF: 'emptyAdjucentSeats',
  HOSF: 'fareLockFee',
  HWSF: 'fareLockFee',
  RCXL: 'cancellationFee',
  RCXL1: 'cancellationFee',
};

/** Fees that count with their first charge of one type. */
const SINGLE_CHARGES: Readonly<Record<string, readonly [heading: Heading, type: number]>> = {
  RVAD: ['rvadFee', Discount],
  TCPF: ['travelCertificate', ServiceCharge],
  NCF: ['nameChangeFee', ServiceCharge],
  SNCF: ['nameChangeFee', ServiceCharge],
};

/** The heading of a fee with what it adds there. Seats and add-ons have none: they are priced with the selections. */
function readFee(fee: PassengerFee, convenienceFeeCodes: readonly string[]): readonly [Heading, number] | null {
  const { serviceCharges } = fee;
  const code = fee.code ?? '';
  const firstAmount = serviceCharges[0]?.amount ?? 0;
  // The booking supplies these codes, and they are tested first: a code that is also in a table
  // below counts here, with its first charge alone.
  if (convenienceFeeCodes.includes(code)) return ['convenienceAmountPaid', firstAmount];

  const heading = HEADINGS[code];
  if (heading) return [heading, netAmount(serviceCharges)];

  const single = SINGLE_CHARGES[code];
  if (single) return [single[0], amountOfType(serviceCharges, single[1])];

  // Any code with this prefix counts, with its first charge only: "CHGFEE" with charges of 500 and
  // 90 adds 500.
  if (code.startsWith('CHG')) return ['modificationFeePaid', firstAmount];
  // The SSR code is consulted only when the fee has no code of its own. A known code gives null,
  // which the loop in `splitFees` skips.
  return KNOWN_FEE_CODES.has(code || (fee.ssrCode ?? '')) ? null : ['otherCharges', netAmount(serviceCharges)];
}

/** The fees of all passengers by heading. */
export function splitFees({ passengers, convenienceFeeCodes }: Booking) {
  // The copy keeps the additions below out of the shared zeros, which would otherwise carry over
  // into the next call.
  const amounts = { ...NO_FEES };
  for (const fee of feesOf(passengers)) {
    const entry = readFee(fee, convenienceFeeCodes);
    if (entry) amounts[entry[0]] += entry[1];
  }
  return amounts;
}

export const getInfantTotal = ({ passengers }: Booking) =>
  sum(
    Object.values(passengers)
      .flatMap(({ infant }) => infant?.fees ?? [])
      .map(({ serviceCharges }) => priceWithDiscounts(serviceCharges)),
  );
