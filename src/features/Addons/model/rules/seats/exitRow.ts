import type { BookedSeat } from '#/types/booking';
import type { SeatUnit } from '#/types/seatMap';

type Seat = Partial<
  Pick<SeatUnit, 'designator' | 'properties'> & Pick<BookedSeat, 'unitDesignator' | 'seatInformation'>
>;

export const rowOf = (designator = '') => designator.slice(0, -1);

const hasProperty = ({ properties = [] }: Seat, name: string) =>
  properties.some(({ code, value }) => code.toUpperCase() === name && value.toUpperCase() === 'TRUE');

/** For whoever could not help there. */
export const AT_EXIT = 'You have opted emergency seat please change your seat';

/** Whether a seat of the seat map or of the booking stands at an emergency exit. All of row 1 does. */
export const isEmergencySeat = (seat: Seat) =>
  rowOf(seat.designator ?? seat.unitDesignator) === '1' ||
  hasProperty(seat, 'EXITROW') ||
  seat.seatInformation?.propertyList.EXITROW === 'TRUE';
