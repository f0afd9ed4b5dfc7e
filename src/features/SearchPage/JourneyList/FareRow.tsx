/*
 * Draws one fare of a journey as a row that can be tapped, with its title, a note, the club points
 * it earns and its price. isOnOffer decides about the tap, the points and the look of the price
 * together, so a fare that is gone stays visible but does nothing. Which fare is chosen is read
 * from the store through useChosenFare, and a tap reports the journey and fare keys to
 * onFlightSelect of the page. The row keeps no state of its own, so the mark of choice follows the
 * store.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { clubComfort as ClubComfort, PromocodeIcon, RightChevron } from '#/icons';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { estimateClubPoints } from '#/utils/pointsToEarn';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useChosenFare, useFlightResults } from '../FlightResultsContext';
import { describeFare, isOnOffer } from '../model/rules/offeredFares';
import { selectConversionToINR } from '../model/selectors';
import type { FareTypePrice, ResultJourney } from '../model/types';
import { useAmount } from '../useAmount';
import { fareLook } from './fareLooks';

function PricePill({ offer }: { offer: FareTypePrice }) {
  const amount = useAmount();
  // A price can be a text instead of a number. A text is shown as it stands, and only a number
  // goes through amount.
  const { price } = offer;
  // A fare that is gone gets the grey look and loses the arrow, since the row around it takes no
  // tap either.
  const isGone = !isOnOffer(offer);
  return (
    <View style={[styles.pill, isGone && styles.goneBackground]}>
      <Text style={[styles.price, isGone && styles.gone]}>{typeof price === 'string' ? price : amount(price)}</Text>
      {!isGone && <RightChevron width={6} height={10} />}
    </View>
  );
}

/** What a fare earns one passenger in the club. */
function Points({ baseFare = 0, look }: Pick<FareTypePrice, 'baseFare'> & { look: ReturnType<typeof fareLook> }) {
  const { search } = useFlightResults();
  const member = useSelector(selectCurrentUserInfo);
  const toRupees = useSelector(selectConversionToINR);
  // The estimate is for one passenger, from the base fare and not from the price in the pill. It
  // needs the currency of the search and the conversion to rupees; an offer without a base fare
  // counts as 0.
  const points = estimateClubPoints(baseFare, search.currency, toRupees, member);
  // Zero points hide the whole line, so that no row reads "Earn 0 Points".
  if (points === 0) return null;
  return (
    <View style={styles.line}>
      <Text style={[styles.note, look.note]}>Earn {points}</Text>
      <ClubComfort width={14} height={14} fill={look.emblemColor} />
      <Text style={[styles.note, look.note]}>Points</Text>
    </View>
  );
}

type Props = { journey: ResultJourney; offer: FareTypePrice };

/** One of the fares of a journey; a tap chooses it. */
export function FareRow({ journey, offer }: Props) {
  const { onFlightSelect, isRoundTrip, isLastList } = useFlightResults();
  const { disableSaleLabel, disableTarlaMaxBenefitLabels } = useContext(FeatureConfigContext);
  const metaInfo = useContext(MetaInfoContext);
  const { isDesktop } = useContext(ScreenDimsContext);
  // The key of the chosen fare if it belongs to this journey, otherwise undefined. A choice in
  // another journey thus leaves this row's value as it was.
  const chosenFare = useChosenFare(journey.journeyKey);

  const { fareType, fareAvailabilityKey, specialCatInventoryAvailable, toolTipText } = offer;
  // The first test matters: an offer without a key and a journey without a choice are both
  // undefined, and the comparison alone would mark such an offer as chosen.
  const isChosen = fareAvailabilityKey !== undefined && fareAvailabilityKey === chosenFare;
  // A choice shows in two separate ways. The darker background needs a round trip, while the
  // orange border below needs the list that completes the choice. A one-way fare gets the border
  // only, an onward fare of a round trip the background only, and its return fare both.
  const look = fareLook(fareType.id, isChosen && isRoundTrip);
  const hasNoBenefits = fareType.id === 'tarlamax' && disableTarlaMaxBenefitLabels;
  // While the special inventory is available the note describes the benefits, unless they are
  // switched off for TarlaMax. Otherwise the tooltip text takes its place, whatever that switch
  // says. The result can be false, empty or undefined, so the row tests it before drawing a Text.
  const note = specialCatInventoryAvailable ? !hasNoBenefits && describeFare(fareType, journey, metaInfo) : toolTipText;
  // The switch works on the sale price only; p1SalePrice brings up the icon without it.
  const isOnSale = offer.isSalePrice && !disableSaleLabel;

  return (
    <Touchable
      aria-pressed={isChosen}
      disabled={!isOnOffer(offer)}
      onPress={() => fareAvailabilityKey && onFlightSelect({ journeyKey: journey.journeyKey, fareAvailabilityKey })}
      testID={`fare-${fareType.id}`}
      style={[styles.row, isDesktop && styles.column, look.row, isChosen && isLastList && styles.chosen]}
    >
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={[styles.title, look.title]}>{fareType.mobTitle || fareType.title}</Text>
          {(isOnSale || offer.p1SalePrice) && <PromocodeIcon width={22} height={22} viewBox="0 0 26 26" />}
        </View>
        {note ? <Text style={[styles.note, look.note]}>{note}</Text> : null}
        {isOnOffer(offer) && <Points baseFare={offer.baseFare} look={look} />}
      </View>
      <View style={styles.offer}>
        {offer.isSalePrice && metaInfo.srpSaleLabel ? (
          <Text style={[styles.note, look.note]}>{metaInfo.srpSaleLabel}</Text>
        ) : null}
        <PricePill offer={offer} />
      </View>
    </Touchable>
  );
}

const { pseudoMediumFontSize, semiBoldFontWeight, smallFontSize, white } = baseStyleGuide;

/**
 * The chosen style gives back in padding what its border takes: 3 + 10 makes the 13 of a plain
 * row, and 3 + 12 its 15. Change these together, or a row's content will shift when it is chosen.
 * The column style lets fares that stand side by side share the width evenly.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 64,
    paddingVertical: 13,
    paddingHorizontal: 15,
    borderRadius: 8,
  },
  column: { flex: 1 },
  chosen: {
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderWidth: 3,
    borderColor: baseStyleGuide.primaryOrange,
  },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { fontSize: pseudoMediumFontSize, fontWeight: semiBoldFontWeight },
  note: { fontSize: smallFontSize },
  offer: { alignItems: 'center', gap: 2 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: white,
  },
  price: { fontSize: pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  goneBackground: { backgroundColor: baseStyleGuide.galleryApproxColor },
  gone: { color: baseStyleGuide.doveGrayApproxColor, fontWeight: baseStyleGuide.normalFontWeight },
});
