/*
 * Lists either a member's points movements or the vouchers already used, depending on the tab. The
 * two sources are first turned into the same row shape, so one component draws both. Points are
 * fetched when the page opens and arrive through the profile state, whereas vouchers are taken
 * from the current user and need no request here. The busy cover and the empty message both follow
 * the points request.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { BusyCover } from '#/shared/Loader/BusyCover';
import { Page } from '#/shared/Page';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useOnOpening } from '#/utils/useOnOpening';
import { EmptyList } from '../EmptyList';
import { fetchLoyaltyPointTransactions } from '../model/actions';
import { CLUB_PAGE, leaveMemberPage } from '../model/memberPages';
import { vouchersOf } from '../model/rules/clubVouchers';
import { pointsRows, type TransactionRow, usedVoucherRows } from '../model/rules/transactionRows';
import { selectProfile } from '../model/selectors';
import { PointsPicture, VoucherRowPicture } from '../pictures';
import { Tabs } from '../Tabs';

/**
 * The page starts at `loyalty` and compares against that id to choose its rows, so renaming it
 * means changing those places too.
 */
const tabs = [
  { id: 'loyalty', text: 'TC Points' },
  { id: 'vouchers', text: 'Vouchers Used' },
];

/**
 * The day heading appears only on rows that carry a `day`, which lets the row builders put one
 * heading above several rows. `amountUnit` and `code` are likewise left out when absent.
 */
function Row({ day, picture, isSpent, ...row }: TransactionRow) {
  const Picture = picture === 'points' ? PointsPicture : VoucherRowPicture;
  // When nothing was spent this isn't a style at all, and React Native skips such values in a
  // style array.
  const color = isSpent && styles.spent;
  return (
    <View>
      {day && (
        <Text role="heading" aria-level={2} style={styles.day}>
          {day}
        </Text>
      )}
      <View style={styles.block}>
        <Picture width={25} height={25} />
        <View style={styles.words}>
          <Text style={styles.title}>{row.title}</Text>
          <Text style={styles.subtitle}>{row.subtitle}</Text>
        </View>
        <View style={styles.amounts}>
          <Text style={[styles.amount, color]}>
            {row.amount}
            {row.amountUnit && <Text style={[styles.unit, color]}>{` ${row.amountUnit}`}</Text>}
          </Text>
          {row.code && <Text style={styles.code}>{row.code}</Text>}
        </View>
      </View>
      <Text style={styles.note}>{row.note}</Text>
    </View>
  );
}

export default function Transactions() {
  const dispatch = useDispatch();
  const { loyaltyPointsTransactions, loading } = useSelector(selectProfile);
  const vouchers = vouchersOf(useSelector(selectCurrentUserInfo));
  const [tab, setTab] = useState('loyalty');
  const isAtPoints = tab === 'loyalty';
  // Rows are worked out anew at each render. A points list that hasn't arrived counts as empty
  // here, but the empty message below still tells the two apart: a missing list offers a retry, a
  // loaded list without entries doesn't.
  const rows = isAtPoints ? pointsRows(loyaltyPointsTransactions ?? []) : usedVoucherRows(vouchers);
  // Serves both the opening of the page and the retry. It fetches points only, which is why the
  // voucher tab gets no retry.
  const load = () => dispatch(fetchLoyaltyPointTransactions());

  // The braces keep the result of the dispatch from being returned to the hook.
  useOnOpening(() => {
    load();
  });

  // The empty message waits for the points request to end, so it doesn't flash up behind the busy
  // cover. That holds on the voucher tab as well, as the loading flag doesn't depend on the tab.
  return (
    <Page
      title="Transactions"
      goBack={() => leaveMemberPage(CLUB_PAGE)}
      backButtonTestID="transactions-section"
      style={styles.page}
    >
      <Tabs tabs={tabs} selected={tab} onSelect={setTab} />
      <PageContent contentContainerStyle={styles.list}>
        {rows.map((row) => (
          <Row {...row} key={row.key} />
        ))}
        {!rows.length && !loading.loyaltyPoints && (
          <EmptyList text="No transactions found" retry={isAtPoints && !loyaltyPointsTransactions ? load : undefined} />
        )}
      </PageContent>
      <BusyCover isBusy={loading.loyaltyPoints} />
    </Page>
  );
}

const { baseDarkTextColorWithOpacity: faded, defaultPadding, primaryColor, semiBoldFontWeight, white } = baseStyleGuide;

/**
 * `words` takes the width that the icon and the amounts leave over, so long titles wrap and the
 * amounts stay at the right edge.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  list: { gap: 8, paddingBottom: 16 },
  day: { paddingTop: 16, paddingBottom: 8, paddingHorizontal: defaultPadding, fontSize: 12, color: faded(0.6) },
  block: { flexDirection: 'row', gap: 12, padding: defaultPadding, backgroundColor: white },
  words: { flex: 1, gap: 4 },
  title: { fontSize: 14, fontWeight: semiBoldFontWeight },
  subtitle: { fontSize: 12, color: faded(0.6) },
  amounts: { alignItems: 'flex-end', gap: 4 },
  amount: { fontSize: 16, fontWeight: semiBoldFontWeight },
  unit: { fontSize: 11 },
  spent: { color: primaryColor },
  code: { fontSize: 11, color: faded(0.5) },
  note: {
    paddingVertical: 8,
    paddingHorizontal: defaultPadding,
    borderTopWidth: 1,
    borderTopColor: baseStyleGuide.borderColor,
    fontSize: 12,
    color: faded(0.6),
    backgroundColor: white,
  },
});
