import type { BookedSeat } from '#/types/booking';
import type { SeatUnit } from '#/types/seatMap';

/** A seat of the seat map, of the choices or of the booking. */
export type AnySeat = Partial<
  Pick<SeatUnit, 'designator' | 'properties'> & Pick<BookedSeat, 'unitDesignator' | 'seatInformation'>
>;

export const rowOf = (designator = '') => designator.slice(0, -1);

export const designatorOf = ({ designator, unitDesignator = '' }: AnySeat) => designator ?? unitDesignator;

const hasProperty = ({ properties = [] }: AnySeat, name: string) =>
  properties.some(({ code, value }) => code.toUpperCase() === name && value.toUpperCase() === 'TRUE');

/** For whoever could not help there. */
export const AT_EXIT = 'You have opted emergency seat please change your seat';
export const INFANTS_IN_A_ROW = 'Only one infant can sit in a row. Please change your seat';

/** Whether a seat of the seat map or of the booking stands at an emergency exit. All of row 1 does. */
export const isEmergencySeat = (seat: AnySeat) =>
  rowOf(designatorOf(seat)) === '1' ||
  hasProperty(seat, 'EXITROW') ||
  seat.seatInformation?.propertyList.EXITROW === 'TRUE';
