/*
 * Lists the member's vouchers under four tabs and opens a modal with the code of the one chosen.
 * The vouchers come from the current user in the store, and the selected tab supplies both the
 * filter and a title for vouchers without one of their own. A card passes its voucher to `show` of
 * `useVoucherCode`, whose state sits at page level, so one modal serves the entire list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { Page } from '#/shared/Page';
import type { ClubVoucher } from '#/types/user';
import { filterActiveVouchers, filterExpiredVouchers, filterUsedVouchers } from '#/utils/booking/vouchers';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { EmptyList } from '../EmptyList';
import { CLUB_PAGE, leaveMemberPage } from '../model/memberPages';
import { endOfVoucher, listPictureOf, vouchersOf } from '../model/rules/clubVouchers';
import { titleForVoucherTypes } from '../model/voucherTitles';
import { voucherPictures } from '../pictures';
import { Tabs } from '../Tabs';
import { useVoucherCode } from './useVoucherCode';
import { VoucherModal } from './VoucherModal';

const addons = 'Your Add-ons Vouchers';

/**
 * Each entry is a tab and its rule at once: `holds` picks the vouchers and `fallbackTitle` names
 * those whose type has no title. The page falls back to the first entry, so "All" has to stay at
 * the top.
 */
const tabs = [
  { id: 'All-Vouchers', text: 'All', holds: () => true, fallbackTitle: 'Your Flight Vouchers' },
  { id: 'Active-Vouchers', text: 'Active', holds: filterActiveVouchers, fallbackTitle: addons },
  { id: 'Used-Vouchers', text: 'Used', holds: filterUsedVouchers, fallbackTitle: addons },
  { id: 'Expired-Vouchers', text: 'Expired', holds: filterExpiredVouchers, fallbackTitle: addons },
] as const;

type CardProps = { voucher: ClubVoucher; fallbackTitle: string; show: (voucher: ClubVoucher) => void };

/**
 * `end` steers the card: if set, the card is faded and shows that text where the button would be,
 * so an ended voucher offers no way to its code.
 */
function VoucherCard({ voucher, fallbackTitle, show }: CardProps) {
  const { VoucherBasisCode, VoucherDescription, Amount, ExpiryDate } = voucher;
  // Picture and strip colour come from the same entry, so they always match.
  const { Picture, color } = voucherPictures[listPictureOf(voucher)];
  // A basis code missing from the table gives no title, and the card then uses the tab's fallback.
  const title = titleForVoucherTypes[VoucherBasisCode];
  const end = endOfVoucher(voucher);
  // The amount is joined to the title without a space, so a title of `Save ₹` and an amount of 500
  // read `Save ₹500`. An empty expiry date drops the whole line. Other dates are parsed with the
  // day first and shown with the month first; if formatting yields null or undefined, just the
  // word "Expiry" remains.
  return (
    <View style={[styles.card, end && styles.ended]}>
      <View style={[styles.strip, { backgroundColor: color }]}>
        <Picture width={44} height={44} />
      </View>
      <View style={styles.content}>
        <View style={styles.line}>
          <Text style={styles.title}>{VoucherDescription}</Text>
          <Text style={styles.amount}>{`₹ ${Amount}`}</Text>
        </View>
        <Text style={styles.description}>{title ? `${title}${Amount}` : fallbackTitle}</Text>
        <View style={styles.line}>
          {end ? (
            <Text style={styles.pillText}>{end}</Text>
          ) : (
            <Touchable onPress={() => show(voucher)} hitSlop={8} style={styles.pill}>
              <Text style={styles.pillText}>VIEW CODE</Text>
            </Touchable>
          )}
          {ExpiryDate !== '' && (
            <Text style={styles.expiry}>
              {`Expiry ${dateUtils.format(dateUtils.getDateObj(ExpiryDate, 'DDMMYYYY', '/'), 'MMM DD, YYYY') ?? ''}`}
            </Text>
          )}
        </View>
      </View>
    </View>
  );
}

export default function VoucherList() {
  const vouchers = vouchersOf(useSelector(selectCurrentUserInfo));
  // Typed as a plain string because that is what `Tabs` reports, so the lookup below can't count
  // on a match.
  const [tabId, setTabId] = useState<string>('All-Vouchers');
  const code = useVoucherCode();
  // An unknown id shows all vouchers instead of failing.
  const { holds, fallbackTitle } = tabs.find(({ id }) => id === tabId) ?? tabs[0];
  // The arrow passes on the voucher alone; given directly, `holds` would also receive the index
  // and the array.
  const shown = vouchers.filter((voucher) => holds(voucher));
  // Voucher numbers serve as keys, so they must be unique within the list. `tabs` goes to `Tabs`
  // with its extra fields, which only this page reads.
  return (
    <Page title="Vouchers" goBack={() => leaveMemberPage(CLUB_PAGE)} style={styles.page}>
      <Tabs tabs={tabs} selected={tabId} onSelect={setTabId} />
      <PageContent contentContainerStyle={styles.list}>
        {shown.map((voucher) => (
          <VoucherCard key={voucher.VoucherNumber} voucher={voucher} fallbackTitle={fallbackTitle} show={code.show} />
        ))}
        {!shown.length && <EmptyList text="No Vouchers found" />}
      </PageContent>
      <VoucherModal {...code} />
    </Page>
  );
}

const { baseDarkTextColorWithOpacity: faded, semiBoldFontWeight, white } = baseStyleGuide;

/**
 * `ended` fades the whole card, strip and picture included. `overflow` is needed for the coloured
 * strip to follow the card's rounded corners.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  list: { gap: 12, padding: baseStyleGuide.defaultPadding },
  card: { flexDirection: 'row', borderRadius: 6, overflow: 'hidden', backgroundColor: white },
  ended: { opacity: 0.6 },
  strip: { width: 60, alignItems: 'center', justifyContent: 'center' },
  content: { flex: 1, gap: 8, padding: 12 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1, fontSize: 14, fontWeight: semiBoldFontWeight },
  amount: { fontSize: 14, fontWeight: semiBoldFontWeight, color: baseStyleGuide.primaryColor },
  description: { fontSize: 12, lineHeight: 17, color: faded(0.6) },
  pill: {
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: faded(0.4),
    borderRadius: 14,
  },
  pillText: { fontSize: 11, fontWeight: semiBoldFontWeight },
  expiry: { fontSize: 12, color: faded(0.6) },
});
