/*
 * Fills the open part of a journey: its legs, the member's earning rate, the fares, a note on
 * taxes and a link to compare fares. offeredFares picks the fares to show from the journey, the
 * search and the settings, and each becomes a FareRow that handles its own tap. Nothing is passed
 * back from here; choosing a fare and opening the comparison both go through the page's context.
 * The band and the link drop out when they have nothing to say.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { RightChevron } from '#/icons';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { UNACCOMPANIED_MINOR } from '#/utils/booking/specialFares';
import { getEarnRate } from '#/utils/pointsToEarn';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { adobeAnalyticsHelper, trackClickEventOnSearchPage } from '../analytics';
import { useFlightResults } from '../FlightResultsContext';
import { offeredFares } from '../model/rules/offeredFares';
import type { ResultJourney } from '../model/types';
import { FareRow } from './FareRow';
import { FlightLegs } from './FlightLegs';

/** What the member's tier in the club earns. */
function TierBand() {
  const member = useSelector(selectCurrentUserInfo);
  // Each step may be missing, as for a visitor who is not in the club. Without a tier there is no
  // band, and so no earning rate is shown.
  const tier = member.clubInfo?.clubWalletInfo?.Current_Tier;
  if (!tier) return null;
  return (
    <Text style={styles.tierBand}>
      <Text style={styles.tier}>{tier} Tier:</Text> Earn {getEarnRate(member)} loyalty points per ₹100 spent on this
      booking
    </Text>
  );
}

function CompareLink() {
  const { openCompareFares } = useFlightResults();
  // The comparison opens first, then the tap is reported to both kinds of analytics. Each has its
  // own spelling of the event name, so a change to one does not carry over to the other.
  const compareFaresPressed = () => {
    openCompareFares();
    trackClickEventOnSearchPage('Compare All Fares');
    adobeAnalyticsHelper('Compare_All_Fares');
  };
  return (
    <Touchable onPress={compareFaresPressed} style={styles.compare}>
      <Text style={styles.compareText}>Compare All Fares</Text>
      <RightChevron width={6} height={10} fill={baseStyleGuide.primaryColor} />
    </Touchable>
  );
}

/** What an open journey tells: its flights, and each fare that it can be booked with. */
export function ListContent({ journey }: { journey: ResultJourney }) {
  const { search } = useFlightResults();
  const { disableSRPCompareFares } = useContext(FeatureConfigContext);
  const metaInfo = useContext(MetaInfoContext);
  // On a desktop the fares stand in a row instead of a column. This works together with FareRow,
  // which reads the same flag and then takes an equal share of the width; changing only one of the
  // two breaks the layout.
  const { isDesktop } = useContext(ScreenDimsContext);
  // The type of a fare is the key of its row, so a journey may offer each type only once. The link
  // counts the entries of journey.fares and not the rows drawn: with one entry there is nothing to
  // compare and it stays away. The note on taxes is one sentence whose full stop comes after the
  // optional part about minors.
  return (
    <View style={styles.content}>
      <FlightLegs journey={journey} />
      <TierBand />
      <View style={[styles.fares, isDesktop && styles.sideBySide]}>
        {offeredFares(journey, search, metaInfo).map((offer) => (
          <FareRow key={offer.fareType.id} journey={journey} offer={offer} />
        ))}
      </View>
      <Text style={styles.note}>
        All fares include taxes, fees and surcharges
        {search.specialCategory === UNACCOMPANIED_MINOR && ', but not the fee for unaccompanied minors'}.
      </Text>
      {!disableSRPCompareFares && Object.keys(journey.fares).length > 1 && <CompareLink />}
    </View>
  );
}

const { defaultPadding, primaryBtnFontSize, primaryColor, smallFontSize } = baseStyleGuide;

/**
 * The content has padding at its sides only, since the space above it comes from the separator of
 * the row that holds it. The minimum height of 48 keeps the compare link easy to tap although its
 * text is small.
 */
const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: defaultPadding },
  tierBand: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.loyaltyColor2,
    fontSize: smallFontSize,
  },
  tier: { fontWeight: baseStyleGuide.boldFontWeight },
  fares: { gap: 8 },
  sideBySide: { flexDirection: 'row' },
  note: { marginBottom: 8, color: baseStyleGuide.doveGrayApproxColor, fontSize: smallFontSize },
  compare: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    borderTopWidth: 1,
    borderTopColor: baseStyleGuide.altoApproxColor,
  },
  compareText: { color: primaryColor, fontSize: primaryBtnFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
});
