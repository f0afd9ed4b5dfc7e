/*
 * Shows the member's vouchers as a strip of cards that scrolls sideways, with a link to the full
 * list. The vouchers come from the parent, and the rules in `clubVouchers` decide the title, the
 * picture and whether a voucher has ended. A press on 'VIEW CODE' hands the voucher to
 * `useVoucherCode`, whose state drives the single modal below the strip.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import type { ClubVoucher } from '#/types/user';
import { baseStyleGuide } from '#/utils/styleGuide';
import { fromClub } from '../model/memberPages';
import { endOfVoucher, getVoucherDetails } from '../model/rules/clubVouchers';
import { voucherPictures } from '../pictures';
import { useVoucherCode } from '../Vouchers/useVoucherCode';
import { VoucherModal } from '../Vouchers/VoucherModal';
import { CARD_PADDING, Card, CardTitle } from './Card';

export function VoucherCards({ vouchers }: { vouchers: readonly ClubVoucher[] }) {
  // One hook and one modal serve all the cards; what the hook returns is spread into the modal as
  // its props.
  const code = useVoucherCode();
  // The link compares the length with 0 because a bare 0 would be rendered, and React Native fails
  // on a number outside a Text. Without vouchers the link gives way to a sentence, and the strip
  // stays empty.
  return (
    <Card>
      <CardTitle title="Vouchers">
        {vouchers.length > 0 && (
          <Link to="/profile/vouchers" state={fromClub}>
            <Text style={styles.link}>View All</Text>
          </Link>
        )}
      </CardTitle>
      {!vouchers.length && <Text style={styles.none}>You have no vouchers at this time</Text>}
      <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.row}>
        {vouchers.map((voucher) => {
          const { title, picture } = getVoucherDetails(voucher);
          // `picture` is a key and not a component: it selects the drawing and the colour of the
          // band behind it.
          const { Picture, color } = voucherPictures[picture];
          // Doubles as a flag and as the text to show: when it is set, the card is dimmed and the
          // text replaces the button, so the code of an ended voucher can't be opened from here.
          const end = endOfVoucher(voucher);
          return (
            <View key={voucher.VoucherNumber} style={[styles.card, end && styles.ended]}>
              <View style={[styles.band, { backgroundColor: color }]}>
                <Picture width={40} height={40} />
              </View>
              <View style={styles.words}>
                <Text style={styles.amount}>{`₹${voucher.Amount}`}</Text>
                <Text style={styles.title}>{title}</Text>
                {voucher.ExpiryDate !== '' && <Text style={styles.expiry}>{`Valid Upto ${voucher.ExpiryDate}`}</Text>}
                {end ? (
                  <Text style={styles.end}>{end}</Text>
                ) : (
                  <Touchable onPress={() => code.show(voucher)} hitSlop={10}>
                    <Text style={styles.link}>VIEW CODE</Text>
                  </Touchable>
                )}
              </View>
            </View>
          );
        })}
      </ScrollView>
      <VoucherModal {...code} />
    </Card>
  );
}

const { baseDarkTextColorWithOpacity: faded, semiBoldFontWeight } = baseStyleGuide;

/**
 * `strip` and `row` cancel each other at rest: -16 of margin and 16 of padding put the first card
 * in line with the title, while scrolled cards run right to the edge of the white box. Both use
 * `CARD_PADDING`, so they follow when it changes.
 */
const styles = StyleSheet.create({
  link: { fontSize: 13, fontWeight: semiBoldFontWeight, color: baseStyleGuide.sharonRoseApproxColor },
  none: { marginTop: 8, fontSize: 12, color: faded(0.6) },
  /** To the edges of its card. */
  strip: { marginHorizontal: -CARD_PADDING },
  row: { gap: 12, paddingHorizontal: CARD_PADDING },
  card: {
    flexDirection: 'row',
    width: 250,
    marginTop: 14,
    borderWidth: 1,
    borderColor: baseStyleGuide.borderColor,
    borderRadius: 6,
    overflow: 'hidden',
  },
  ended: { opacity: 0.6 },
  end: { fontSize: 13, fontWeight: semiBoldFontWeight },
  band: { width: 56, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, alignItems: 'flex-start', gap: 4, padding: 12 },
  amount: { fontSize: 16, fontWeight: semiBoldFontWeight },
  title: { fontSize: 12 },
  expiry: { marginBottom: 4, fontSize: 11, color: faded(0.6) },
});
