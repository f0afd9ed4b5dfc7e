import { View } from 'react-native';
import type { SeatUnit } from '#/types/seatMap';
import { SEAT_LOOKS } from '../model/rules/seats/cabin';
import { cabinStyles, isBeforeAisle } from './cabinLayout';
import { Seat } from './Seat';

const SEPARATOR = '|';
export const joinTexts = (texts: readonly string[]) => texts.join(SEPARATOR);

type Props = {
  seats: readonly SeatUnit[];
  /** Of each seat, joined to one text: a row is drawn anew only when one of them changes. */
  looks: string;
  prices: string;
  /** The designator of the seat that the tab key leads to, where it is in this row. */
  tabStop?: string;
  onPress: (designator: string) => void;
};

export function SeatRow({ seats, looks, prices, tabStop, onPress }: Props) {
  const names = looks.split(SEPARATOR);
  const amounts = prices.split(SEPARATOR);
  return (
    <View style={cabinStyles.row}>
      {seats.map((seat, column) => (
        <Seat
          // biome-ignore lint/suspicious/noArrayIndexKey: the places of a row never move
          key={column}
          seat={seat}
          look={SEAT_LOOKS.find((look) => look === names[column]) ?? 'unavailable'}
          price={amounts[column] ?? ''}
          isTabStop={seat.designator !== undefined && seat.designator === tabStop}
          onPress={onPress}
          style={isBeforeAisle(seats.length, column) && cabinStyles.aisle}
        />
      ))}
    </View>
  );
}
