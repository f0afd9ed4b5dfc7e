import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { DetailDownArrow, DetailUpArrow, SingleArrowIcon } from '#/icons';
import { showPrice } from '#/shared/FareBreakUp/amounts';
import { PriceRow, Row } from '#/shared/FareBreakUp/PriceRow';
import { useIsPriceHidden } from '#/shared/FareBreakUp/useIsPriceHidden';
import type { Booking, Journey } from '#/types/booking';
import { expectedEnds } from '#/utils/booking/estimatedTimes';
import { INSURANCE_FEE_KEY } from '#/utils/booking/feeCodes';
import { getFlightCarrierString } from '#/utils/booking/flight';
import { journeysLeft } from '#/utils/booking/flightsLeft';
import { isSoldWithOtherAirlines } from '#/utils/booking/ownJourneys';
import { dateUtils } from '#/utils/dateUtils';
import type { AddonRow, FareBreakUpData } from '#/utils/fareBreakUp';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type Prices = Pick<FareBreakUpData, 'journeyMainComponent' | 'journeyAddons' | 'journeyTotalAmount'>;

type Props = {
  booking: Booking;
  breakUp: Prices;
  /** The first journey stays open, the others closed. */
  showPriceSummary?: boolean;
  startsClosed?: boolean;
};

const NONE = -1;

const getDeparture = (journey: Journey) => dateUtils.format(expectedEnds(journey).departure, 'ddd, DD MMM YYYY  HH:mm');

function Addon({ addon, currencyCode }: { addon: AddonRow; currencyCode: string }) {
  const { id, title, count, value } = addon;
  const name = id === INSURANCE_FEE_KEY ? title : `${count} ${title}`;
  if (value === 0) return <Row title={name} text="Free" textStyle={styles.free} />;
  return <PriceRow title={name} value={value} currencyCode={currencyCode} />;
}

function Toggle({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) {
  const Chevron = isOpen ? DetailUpArrow : DetailDownArrow;
  return (
    <Touchable aria-expanded={isOpen} onPress={onPress} style={styles.toggle}>
      <Text style={styles.toggleText}>Price Summary</Text>
      <Chevron width={10} height={6} fill={baseStyleGuide.sharonRoseApproxColor} />
    </Touchable>
  );
}

type BlockProps = Props & {
  /** Only the add-ons show their prices. */
  isPriceHidden: boolean;
  journey: Journey;
  index: number;
  isOpen: boolean;
  onToggle: () => void;
};

function JourneyBlock({
  booking,
  breakUp,
  isPriceHidden,
  showPriceSummary,
  journey,
  index,
  isOpen,
  onToggle,
}: BlockProps) {
  const { currencyCode, stationsFullName } = booking;
  const { origin, destination } = journey.designator;
  const total = breakUp.journeyTotalAmount[index];
  const rows = isPriceHidden ? [] : (breakUp.journeyMainComponent[index] ?? []);
  const addons = breakUp.journeyAddons[index] ?? [];
  const hasRows = rows.length + addons.length > 0;

  return (
    <View style={[styles.journey, index > 0 && baseStyleSheet.topBorder]}>
      <View style={styles.line}>
        <View style={styles.route}>
          <Text style={styles.station}>{stationsFullName[origin]}</Text>
          <SingleArrowIcon width={12} height={8} />
          <Text style={styles.station}>{stationsFullName[destination]}</Text>
        </View>
        {total && !isPriceHidden && <Text style={styles.station}>{showPrice(currencyCode, total.value)}</Text>}
      </View>
      <View style={styles.line}>
        <Text style={styles.flight}>{`Flight \u00a0${getFlightCarrierString(journey)}`}</Text>
        <Text style={styles.flight}>{getDeparture(journey)}</Text>
      </View>
      {hasRows && !showPriceSummary && !isSoldWithOtherAirlines(booking) && (
        <Toggle isOpen={isOpen} onPress={onToggle} />
      )}
      {isOpen && (
        <View style={styles.rows}>
          {rows.map(({ id, title, value }) => (
            <PriceRow key={id} title={title} value={value} currencyCode={currencyCode} />
          ))}
          {addons.map((addon) => (
            <Addon key={addon.id} addon={addon} currencyCode={currencyCode} />
          ))}
        </View>
      )}
    </View>
  );
}

/** The journeys of a booking with what each of them costs, one open at a time. Those that are cancelled cost nothing. */
export function JourneyDetails(props: Props) {
  const { journeys } = props.booking;
  const left = journeysLeft(props.booking);
  const isPriceHidden = useIsPriceHidden(props.booking);
  const [openIndex, setOpenIndex] = useState(
    props.startsClosed ? NONE : journeys.findIndex((journey) => left.includes(journey)),
  );
  const toggle = (index: number) => setOpenIndex(index === openIndex ? NONE : index);
  return journeys.map(
    (journey, index) =>
      left.includes(journey) && (
        <JourneyBlock
          {...props}
          isPriceHidden={isPriceHidden}
          key={journey.journeyKey}
          journey={journey}
          index={index}
          isOpen={index === openIndex}
          onToggle={() => toggle(index)}
        />
      ),
  );
}

const styles = StyleSheet.create({
  journey: { paddingVertical: 12, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 16 },
  route: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  station: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  flight: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.doveGrayApproxColor },
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 6, paddingVertical: 4 },
  toggleText: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.sharonRoseApproxColor },
  rows: { paddingBottom: 4 },
  free: { color: baseStyleGuide.success },
});
