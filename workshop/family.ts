/*
 * Builds one booking, at import, from the sample reservation with the locator FAMOPN, and throws
 * if there is none.
 */
import { toBooking } from '../backend/domain/bookingRecord';
import { sampleReservations } from '../backend/domain/sampleReservations';

const now = new Date();
const [family] = sampleReservations(now).filter(({ recordLocator }) => recordLocator === 'FAMOPN');
if (!family) throw new Error('The family is gone');

/** Of a family that can check in. */
export const booking = toBooking(family, now);
