/*
 * Draws the cabin of one flight for one passenger: route and flight number, column letters, seats,
 * a price tooltip and the legend. The keys in the place lead to the flight, the cabin and the seat
 * that the passenger already has. The grid and the tooltip work on the same rows, so a designator
 * means the same seat in both. Nothing is stored here: a press on a seat goes back to the caller,
 * which also says through takenSeat where the tooltip belongs.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { takeLostFocus } from '#/platform/focus';
import type { Place } from '#/types/addons';
import type { SeatUnit } from '#/types/seatMap';
import { getCarrierStringForSegment } from '#/utils/booking/flight';
import { findSegment, marketOf } from '#/utils/booking/segments';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLatest } from '#/utils/useLatest';
import { cabinFor } from '../model/rules/seats/cabin';
import { cabinRows } from '../model/rules/seats/cabinRows';
import { seatPriceText } from '../model/rules/seats/seatPrice';
import type { LoadedAddons } from '../model/types';
import { cabinWidth } from './cabinLayout';
import { Legend } from './Legend';
import { ColumnLetters, SeatGrid } from './SeatGrid';
import { SeatTooltip } from './SeatTooltip';
import type { TakenSeat } from './useSeatTap';

type Props = {
  addons: LoadedAddons;
  place: Place;
  takenSeat?: TakenSeat;
  onPress: (designator: string) => void;
};

/** The cabin of a flight from the nose on, as the passenger can choose from it. */
export function CabinView({ addons, place, takenSeat, onPress }: Props) {
  const press = useLatest(onPress);
  const { journeyKey, segmentKey, passengerKey } = place;
  const { currentBooking, selectedSeats, businessClassFareJourneys } = addons;
  const flight = findSegment(currentBooking, journeyKey, segmentKey);
  const cabin = cabinFor(addons, place);
  const { columns = [] } = cabin.map;
  // Nothing is drawn if the booking lacks this segment or the map has no columns. The hook above
  // must stay ahead of this return, as React needs it to run on every render.
  if (!flight || columns.length === 0) return null;

  const rows = cabinRows(cabin.map, flight);
  // Takes the buyer first because the price may be asked for two people: the grid shows prices for
  // the passenger of the place, the tooltip for the one who took the seat, and these can differ.
  const priceFor = (buyer: string) => (seat: SeatUnit) =>
    seatPriceText(cabin.map, buyer, seat, currentBooking.currencyCode);
  return (
    <View style={styles.ground}>
      <View style={[styles.fuselage, { width: cabinWidth(columns.length) }]}>
        <Text ref={takeLostFocus} role="heading" aria-level={2} style={styles.route}>
          {marketOf(flight, ' - ')}
        </Text>
        <Text style={styles.flight}>{`Flight ${getCarrierStringForSegment(flight)}`}</Text>
        <ColumnLetters columns={columns} />
        <View>
          <SeatGrid
            cabin={cabin}
            rows={rows}
            ownSeat={selectedSeats[journeyKey]?.[segmentKey]?.[passengerKey]?.unitDesignator}
            priceOf={priceFor(passengerKey)}
            onPress={press}
          />
          {takenSeat?.segmentKey === segmentKey && (
            <SeatTooltip rows={rows} designator={takenSeat.designator} priceOf={priceFor(takenSeat.passengerKey)} />
          )}
        </View>
      </View>
      <Legend isBusinessClass={businessClassFareJourneys.includes(journeyKey)} />
    </View>
  );
}

const { baseDarkTextColorWithOpacity, extraSmallFontSize, white } = baseStyleGuide;
/**
 * Corner radius of both upper corners, which rounds the white body off at the top.
 */
const NOSE = 150;

const styles = StyleSheet.create({
  ground: { paddingTop: 12, backgroundColor: '#505050' },
  fuselage: {
    maxWidth: '100%',
    alignSelf: 'center',
    paddingHorizontal: 14,
    paddingBottom: 15,
    borderTopLeftRadius: NOSE,
    borderTopRightRadius: NOSE,
    backgroundColor: white,
  },
  route: { marginTop: 30, textAlign: 'center' },
  flight: {
    marginTop: 5,
    marginBottom: 20,
    textAlign: 'center',
    fontSize: extraSmallFontSize,
    color: baseDarkTextColorWithOpacity(0.5),
  },
});
