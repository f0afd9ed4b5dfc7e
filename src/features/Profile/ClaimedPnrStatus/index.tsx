/*
 * Loads the member's claims when the page opens and shows them as cards under a heading for each
 * month. The list and its loading flag live in the profile part of the store: the page dispatches
 * the request, then renders whatever the selector returns. `claimsByMonth` does the grouping, so
 * the page itself neither sorts nor filters. A cover lies over the page while the request runs.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { BusyCover } from '#/shared/Loader/BusyCover';
import { Page } from '#/shared/Page';
import type { ClaimedPnrRecord } from '#/types/club';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useOnOpening } from '#/utils/useOnOpening';
import { EmptyList } from '../EmptyList';
import { getClaimedPnrStatusDetails } from '../model/actions';
import { CLUB_PAGE, leaveMemberPage } from '../model/memberPages';
import { claimsByMonth } from '../model/rules/claimHistory';
import { selectProfile } from '../model/selectors';

/**
 * The default for `LoyaltyStatus` keeps `includes` from failing on a record without a status; such
 * a claim shows an empty status in grey.
 */
function Claim({ Origin, PNR, LoyaltyStatus = '', CreatedDate }: ClaimedPnrRecord) {
  // The match is case-sensitive and finds the word anywhere: 'Points credited' becomes a green
  // 'Claimed', while 'Pending' is shown as it came.
  const isCredited = LoyaltyStatus.includes('credited');
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <View style={styles.words}>
          <Text style={styles.title}>{Origin}</Text>
          <Text style={styles.text}>{`PNR: ${PNR}`}</Text>
        </View>
        <Text style={[styles.status, isCredited && styles.credited]}>{isCredited ? 'Claimed' : LoyaltyStatus}</Text>
      </View>
      <Text style={styles.note}>{`Claimed on - ${dateUtils.format(CreatedDate, 'DD MMM YYYY')}`}</Text>
    </View>
  );
}

/** The flights whose points the member claimed. */
export default function ClaimedPnrStatus() {
  const dispatch = useDispatch();
  const { claimedPnrStatusList, loading } = useSelector(selectProfile);

  // Serves both the opening of the page and the retry in the empty list, so both send the same
  // request.
  const load = () => dispatch(getClaimedPnrStatusDetails());

  // The braces keep the result of the dispatch from becoming the callback's return value.
  useOnOpening(() => {
    load();
  });

  // An undefined list and an empty one mean different things here. With undefined there is no
  // answer to show, so the empty text comes with `load` as its retry; with [] the answer is that
  // nothing was claimed, and no retry is offered. While loading, the text stays away and only the
  // cover shows.
  return (
    <Page
      title="Claimed PNR History"
      goBack={() => leaveMemberPage(CLUB_PAGE)}
      backButtonTestID="transactions-section"
      style={styles.page}
    >
      <PageContent contentContainerStyle={styles.list}>
        {claimsByMonth(claimedPnrStatusList ?? []).map(({ name, claims }) => (
          <View key={name} style={styles.month}>
            <Text role="heading" aria-level={2} style={styles.monthName}>
              {name}
            </Text>
            {claims.map((claim) => (
              <Claim {...claim} key={claim.TransactionID} />
            ))}
          </View>
        ))}
        {!claimedPnrStatusList?.length && !loading.claimedPnrStatuses && (
          <EmptyList text="No PNR history" retry={claimedPnrStatusList ? undefined : load} />
        )}
      </PageContent>
      <BusyCover isBusy={loading.claimedPnrStatuses} />
    </Page>
  );
}

/**
 * Taken off its object, `faded` is called without a `this`, so the style guide's function must not
 * rely on one.
 */
const { baseDarkTextColorWithOpacity: faded, semiBoldFontWeight, white } = baseStyleGuide;

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  list: { gap: 16, padding: baseStyleGuide.defaultPadding },
  month: { gap: 10 },
  monthName: { fontSize: 13, color: faded(0.6) },
  card: { borderRadius: 6, overflow: 'hidden', backgroundColor: white },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, padding: 16 },
  words: { flexShrink: 1, gap: 4 },
  title: { fontSize: 14, fontWeight: semiBoldFontWeight },
  text: { fontSize: 12, color: faded(0.6) },
  status: { fontSize: 13, fontWeight: semiBoldFontWeight, color: baseStyleGuide.silverChaliceColor },
  credited: { color: baseStyleGuide.primaryGreen },
  note: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: baseStyleGuide.borderColor,
    fontSize: 12,
    color: faded(0.6),
  },
});
