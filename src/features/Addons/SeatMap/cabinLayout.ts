import { StyleSheet } from 'react-native';

export const SEAT_WIDTH = 32;
export const ROW_HEIGHT = 43;
const GAP = 6;
const AISLE = 14;
const SIDES = 28;

/** The places of a row that an aisle follows. */
const aislesOf = (seatsAbreast: number) => (seatsAbreast === 8 ? [1, 5] : [seatsAbreast / 2 - 1]);

export const isBeforeAisle = (seatsAbreast: number, column: number) => aislesOf(seatsAbreast).includes(column);

/** A narrower window shrinks the seats. */
export const cabinWidth = (seatsAbreast: number) =>
  seatsAbreast * (SEAT_WIDTH + GAP) - GAP + aislesOf(seatsAbreast).length * AISLE + SIDES;

export const cabinStyles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: GAP },
  aisle: { marginRight: AISLE },
});
