/*
 * Supplies the pieces of a journey's header: a summary of times and stops, the lowest price, and a
 * badge for business class. Each piece takes the journey as its prop and reads the rest from the
 * store, the page and the app's settings, so they can be placed independently. The rules for
 * times, halts, prices and classes are worked out by functions of the model; here their answers
 * are only turned into text. The price and the badge have a fallback of their own: a sold-out
 * label for the one, nothing for the other.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '#/components/Text';
import { PromocodeIcon, SingleArrowIcon } from '#/icons';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { soldOutPriceLabel } from '#/utils/booking/fares';
import { baseStyleGuide } from '#/utils/styleGuide';
import { DottedLine } from '../DottedLine';
import { useFlightResults } from '../FlightResultsContext';
import { hasBusinessClass, isHaltOnly, journeyTimes } from '../model/rules/journeys';
import { lowestPrice } from '../model/rules/offeredFares';
import { selectFlights } from '../model/selectors';
import { searchPageMessages } from '../model/texts';
import type { ResultJourney } from '../model/types';
import { useAmount } from '../useAmount';

type Props = { journey: ResultJourney };

function Times({ departureTime, arrivalTime }: Pick<ResultJourney, 'departureTime' | 'arrivalTime'>) {
  return (
    <View style={styles.line}>
      <Text style={styles.time}>{departureTime}</Text>
      <SingleArrowIcon width={12} height={8} />
      <Text style={styles.time}>{arrivalTime}</Text>
    </View>
  );
}

/** When the journey leaves and lands, its flights, how long it takes, and where it stops. */
export function JourneySummary({ journey }: Props) {
  const { stationCodeTimeZoneOffsets } = useSelector(selectFlights);
  const { technicalHaltStations = [] } = useContext(MetaInfoContext);
  // The times left in the rest object are the ones to go by now, and they are passed on to Times
  // whole. The journey's own departure and arrival serve as the former times, struck out above
  // them when the journey is rescheduled.
  const { isRescheduled, duration, ...times } = journeyTimes(journey, stationCodeTimeZoneOffsets);
  // The order here is the order on screen. A journey whose stops are only halts at the technical
  // stations reads "Direct" instead of its own label. Each text is also the React key of its part,
  // so the three should differ.
  const details = [
    journey.carrierString,
    duration,
    isHaltOnly(journey, technicalHaltStations) ? 'Direct' : journey.flightTypeLabel,
  ];
  // DottedLine puts a dot before each detail it is given, so the texts must not bring separators
  // of their own.
  return (
    <View style={styles.summary}>
      {isRescheduled && (
        <Text style={styles.formerTimes}>
          {journey.departureTime} – {journey.arrivalTime}
        </Text>
      )}
      <View style={styles.line}>
        <Times {...times} />
        {isRescheduled && <Text style={styles.tag}>Rescheduled</Text>}
      </View>
      <DottedLine>
        {details.map((detail) => (
          <Text key={detail} style={styles.text}>
            {detail}
          </Text>
        ))}
      </DottedLine>
    </View>
  );
}

/** What the journey costs at least. */
export function StartingPrice({ journey }: Props) {
  const { disableSaleLabel } = useContext(FeatureConfigContext);
  // The hooks stand inside the arguments but still run on each render, as they must. The return
  // for a sold-out journey may come only after them and after useAmount.
  const price = lowestPrice(journey, useFlightResults().search, useContext(MetaInfoContext));
  const amount = useAmount();
  // Undefined means that no fare has a price to offer. The test is for undefined and not for a
  // falsy value, so a price of 0 would still be shown as an amount.
  if (price === undefined) return <Text style={styles.text}>{soldOutPriceLabel()}</Text>;
  // One fare at a sale price is enough for the icon, even if the lowest price shown belongs to
  // another fare.
  return (
    <View style={styles.line}>
      {!disableSaleLabel && journey.priceArray.some(({ isSalePrice }) => isSalePrice) && (
        <PromocodeIcon width={22} height={22} viewBox="0 0 26 26" />
      )}
      <View>
        <Text style={[styles.text, styles.endText]}>Starting from</Text>
        <Text style={styles.price}>{amount(price)}</Text>
      </View>
    </View>
  );
}

export function BusinessClassBadge({ journey }: Props) {
  const { faresAvailable } = useSelector(selectFlights);
  const { disableBusinessClassTextIdentifier } = useContext(FeatureConfigContext);
  // The switch in the settings is tested first and hides the badge whatever the fares are; after
  // that the journey is checked against the fares that came with the results.
  if (disableBusinessClassTextIdentifier || !hasBusinessClass(journey, faresAvailable)) return null;
  return <Text style={styles.badge}>{searchPageMessages.businessClassAvailableText}</Text>;
}

const { doveGrayApproxColor, mediumFontSize, smallFontSize } = baseStyleGuide;

/**
 * The summary may shrink, which leaves room for the price beside it and makes its details wrap
 * onto another line. The badge starts at the left edge instead of stretching, so its border fits
 * the text.
 */
const styles = StyleSheet.create({
  summary: { flexShrink: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  time: { fontSize: mediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  formerTimes: { color: baseStyleGuide.error, fontSize: smallFontSize, textDecorationLine: 'line-through' },
  tag: {
    paddingHorizontal: 6,
    borderRadius: baseStyleGuide.smallBorderRadius,
    backgroundColor: baseStyleGuide.galleryApproxColor,
    fontSize: baseStyleGuide.extraSmallFontSize,
    lineHeight: 18,
  },
  text: { color: doveGrayApproxColor, fontSize: smallFontSize },
  endText: { textAlign: 'right' },
  price: {
    color: baseStyleGuide.primaryColor,
    fontSize: baseStyleGuide.largeFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
    textAlign: 'right',
  },
  badge: {
    alignSelf: 'flex-start',
    marginTop: 8,
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: baseStyleGuide.loyaltyColor,
    borderRadius: 12,
    color: baseStyleGuide.goldenHighlightTextColor,
    fontSize: baseStyleGuide.extraSmallFontSize,
  },
});
