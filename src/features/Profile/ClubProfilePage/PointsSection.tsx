/*
 * Shows the member's wallet under two tabs, one for the points and one for the way to the next
 * tier. Both the tabs and the panels derive their figures from the same `wallet` prop, through
 * `clubPoints` and `tierProgress`, so they agree without sharing state. The one thing remembered
 * is which tab is open. Nothing is loaded here: a new wallet from the parent renders everything
 * afresh.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import {
  FlightIconDashboard,
  InfoLineIcon,
  PointsExpiring,
  TarlaClubPointsEarned,
  TarlaClubPointsRedeemed,
} from '#/icons';
import type { ClubWalletInfo } from '#/types/user';
import { getClubStatusInfo } from '#/utils/clubTiers';
import { dateUtils } from '#/utils/dateUtils';
import { gradient } from '#/utils/gradient';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';
import { fromClub } from '../model/memberPages';
import { clubPoints } from '../model/rules/clubPoints';
import { tierProgress } from '../model/rules/tiers';
import { PointsPicture } from '../pictures';
import { TierBadge } from '../TierBadge';

type Props = { wallet: ClubWalletInfo };

/**
 * `String` makes sure that the formatter's result can go into text whatever type it has.
 */
const inWords = (amount: number) => String(stringFormatting.getCurrencyFormatting(amount));
const rupees = (amount: number) => `₹ ${inWords(amount)}`;

/**
 * The month is kept counting from 1 for `daysInMonth`, while the Date constructor counts from 0,
 * hence the `month - 1`. For a day in February 2024 the month is 2; with 29 days the result is new
 * Date(2024, 1, 29), midnight in local time. The default is evaluated at each call, so a page left
 * open over the turn of a month gets the new date at its next render.
 */
function lastDayOfMonth(now = new Date()) {
  const [month, year] = [now.getMonth() + 1, now.getFullYear()];
  return new Date(year, month - 1, dateUtils.daysInMonth(month, year));
}

/**
 * The panel of the first tab: the sums of earned and used points, and those about to expire.
 */
function Points({ wallet }: Props) {
  const { earned, used } = clubPoints(wallet);
  // The day comes from the device's clock and not from the wallet, so the text always names the
  // end of the current month.
  const expiryDay = dateUtils.format(lastDayOfMonth(), 'DD MMM, YYYY');
  // A wallet without `ExpirePoints` reads as 0 points expiring. The line is shown in that case
  // too.
  return (
    <>
      <View style={styles.sums}>
        <View style={styles.sum}>
          <TarlaClubPointsEarned width={20} height={20} />
          <View>
            <Text style={styles.label}>Earned</Text>
            <Text style={styles.figure}>{inWords(earned)}</Text>
          </View>
        </View>
        <View style={styles.sum}>
          <TarlaClubPointsRedeemed width={20} height={20} />
          <View>
            <Text style={styles.label}>Used</Text>
            <Text style={[styles.figure, styles.used]}>{inWords(used)}</Text>
          </View>
        </View>
        <Link to="/profile/transactions" state={fromClub} style={styles.linkArea}>
          <Text style={styles.link}>View Details</Text>
        </Link>
      </View>
      <View style={styles.expiring}>
        <PointsExpiring width={15} height={15} />
        <Text style={styles.expiringText}>{`${wallet.ExpirePoints ?? 0} points expiring on ${expiryDay}`}</Text>
        <Link to="/" style={styles.linkArea}>
          <Text style={styles.link}>Redeem Now</Text>
        </Link>
      </View>
    </>
  );
}

/**
 * The panel of the second tab. At the top tier there is nothing left to reach, so the count of
 * flights and the advice are left out, while the bar, its two ends and the money spent stay.
 */
function Flights({ wallet }: Props) {
  // `progress` is used as a fraction of the bar: 0.4 becomes '40%', both for the width of the
  // coloured way and for the place of the aircraft, which therefore sits at its end.
  // `flightsNeeded` and `spendNeeded` feed the sentence on what is still to do; they are not the
  // requirement that the tab shows.
  const { from, to, isTop, flights, progress, spent, flightsNeeded, spendNeeded } = tierProgress(wallet);
  // An id that the lookup doesn't know gives an empty name instead of 'undefined' in the advice.
  const nameOf = (id: string) => getClubStatusInfo(id)?.text ?? '';
  return (
    <>
      <View style={styles.panel}>
        {!isTop && (
          <View>
            <Text style={styles.big}>{flights}</Text>
            <Text style={styles.label}>Flights Completed</Text>
          </View>
        )}
        <View>
          <View style={styles.track}>
            <View style={[styles.way, { width: `${progress * 100}%` }]} />
            <View style={[styles.aircraft, { left: `${progress * 100}%` }]}>
              <FlightIconDashboard width={28} height={24} />
            </View>
          </View>
          <View style={styles.ends}>
            {[from, to].map((tier) => (
              <View key={tier} style={styles.end}>
                <TierBadge tier={tier} size={24} />
                <Text style={styles.label}>{nameOf(tier)}</Text>
              </View>
            ))}
          </View>
        </View>
        <View>
          <Text style={styles.big}>{rupees(spent)}</Text>
          <Text style={styles.label}>spends</Text>
        </View>
      </View>
      {!isTop && (
        <View style={styles.advice}>
          <InfoLineIcon width={14} height={14} />
          <Text style={styles.adviceText}>
            {`You need ${flightsNeeded} flights & ${rupees(spendNeeded)} spends to upgrade to ${nameOf(to)} tier.`}
          </Text>
        </View>
      )}
    </>
  );
}

/** The member's points, and how far the next tier is. */
export function PointsSection({ wallet }: Props) {
  // Begins with the points. Only the panel of the open tab is mounted.
  const [isAtFlights, setIsAtFlights] = useState(false);
  // With 7 flights out of 20 the tab reads '7/20 flights'; at the top tier the requirement is
  // dropped and it reads '7 flights'.
  const { isTop, flights, flightsRequired } = tierProgress(wallet);
  // The selected style comes last so that its border colour wins over the plain one; for the other
  // tab the `false` in the list is ignored by React Native.
  const tabOf = (isSelected: boolean) => [styles.tab, isSelected && styles.selectedTab];
  return (
    <View style={styles.section}>
      <View role="tablist" style={styles.tabs}>
        <Touchable
          role="tab"
          aria-selected={!isAtFlights}
          onPress={() => setIsAtFlights(false)}
          style={tabOf(!isAtFlights)}
        >
          <PointsPicture width={30} height={30} />
          <View>
            <Text style={styles.figure}>{inWords(clubPoints(wallet).available)}</Text>
            <Text style={styles.label}>TC Points</Text>
          </View>
        </Touchable>
        <Touchable
          role="tab"
          aria-selected={isAtFlights}
          onPress={() => setIsAtFlights(true)}
          testID="club-flights-tab"
          style={tabOf(isAtFlights)}
        >
          <View>
            <Text style={styles.figure}>{`${isTop ? flights : `${flights}/${flightsRequired}`} flights`}</Text>
            <Text style={styles.label}>{isTop ? 'Highest tier reached' : 'Required to upgrade'}</Text>
          </View>
        </Touchable>
      </View>
      {isAtFlights ? <Flights wallet={wallet} /> : <Points wallet={wallet} />}
    </View>
  );
}

const { baseDarkTextColorWithOpacity: faded, borderColor, primaryColor, semiBoldFontWeight } = baseStyleGuide;

/**
 * Several numbers here belong together. The aircraft is 28 wide, so a left margin of -14 puts its
 * middle on the end of the way, and the track's side margins of 14 leave room for its half at 0%
 * and at 100%. It is 24 high on a track of 6, so `top` is (6 - 24) / 2 = -9. In `linkArea` the
 * negative margin takes back the padding, which gives a larger area to press without moving the
 * layout.
 */
const styles = StyleSheet.create({
  section: { borderRadius: 8, overflow: 'hidden', backgroundColor: baseStyleGuide.white },
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingVertical: 14,
    borderBottomWidth: 2,
    borderBottomColor: borderColor,
  },
  selectedTab: { borderBottomColor: primaryColor },
  figure: { fontSize: 16, fontWeight: semiBoldFontWeight },
  label: { fontSize: 11, lineHeight: 16, color: faded(0.6) },
  used: { color: primaryColor },
  linkArea: { margin: -10, padding: 10 },
  link: { fontSize: 13, fontWeight: semiBoldFontWeight, color: baseStyleGuide.sharonRoseApproxColor },
  sums: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
  sum: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  expiring: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: '#fdeceb',
  },
  expiringText: { flex: 1, fontSize: 12 },
  panel: { gap: 20, padding: 16, backgroundColor: baseStyleGuide.bridalHeathApproxColor },
  big: { fontSize: 24, fontWeight: semiBoldFontWeight, color: baseStyleGuide.secondaryColor },
  track: { height: 6, marginHorizontal: 14, marginTop: 12, borderRadius: 3, backgroundColor: '#ddd' },
  way: { height: 6, borderRadius: 3, ...gradient('#f79f3c', '#fad861') },
  aircraft: { position: 'absolute', top: -9, marginLeft: -14 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 14 },
  end: { alignItems: 'center', gap: 2 },
  advice: { flexDirection: 'row', gap: 8, padding: 16 },
  adviceText: { flex: 1, fontSize: 12, lineHeight: 17 },
});
