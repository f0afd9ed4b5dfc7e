/*
 * Turns a booking into a price summary: flights, price rows and totals. `ReviewFareBreakup` works
 * out the break-up once, hands it to `Rows` and decides by the flow flags which parts are drawn.
 * `Rows` goes from fares, taxes and baggage to add-ons, then to the promotions' discount and the
 * means of payment. Amounts are formatted by `showAmount`, to which deductions are passed as
 * negative numbers.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '#/components/Heading';
import { Text } from '#/components/Text';
import { withSymbol } from '#/shared/FareBreakUp/amounts';
import { paymentNames } from '#/shared/FareBreakUp/PaymentRows';
import { fareBreakUpTexts } from '#/shared/FareBreakUp/texts';
import type { Booking } from '#/types/booking';
import { sum } from '#/utils/booking/charges';
import { isFareLockBooking } from '#/utils/booking/fareHold';
import { SENIOR_CITIZEN } from '#/utils/booking/specialFares';
import { TARLA_CREDIT_SSR_KEY } from '#/utils/booking/ssrCodes';
import type { AddonRow } from '#/utils/fareBreakUp';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { ReviewDetails } from './ReviewDetails';
import { getReviewFareBreakUp, type ReviewChoices } from './review';

/**
 * Derived from the function, so a change in what it returns shows up here as a type error.
 */
type BreakUp = ReturnType<typeof getReviewFareBreakUp>;

/** Cut after two decimals; what lowers the price begins with a minus. */
const showAmount = (currencyCode: string, amount: number) =>
  withSymbol(currencyCode, amount, stringFormatting.getCurrencyFormatting(Math.abs(amount)) || 0);

type RowProps = { title: string; text: string; struckText?: string; isLined?: boolean };

/**
 * The struck price and the valid one sit in one outer text so that they flow as a single line; the
 * space between them is added only when there is a struck price.
 */
const Row = ({ title, text, struckText, isLined }: RowProps) => (
  <View style={[styles.row, isLined && baseStyleSheet.topBorder]}>
    <Text style={styles.title}>{title}</Text>
    <Text>
      {struckText ? <Text style={styles.struck}>{struckText}</Text> : null}
      <Text>{`${struckText ? ' ' : ''}${text}`}</Text>
    </Text>
  </View>
);

/**
 * Shares the props of `Row` but uses only the title and the text.
 */
const Total = ({ title, text }: RowProps) => (
  <View style={[styles.row, styles.total]}>
    <Text style={styles.totalText}>{title}</Text>
    <Text style={styles.totalText}>{text}</Text>
  </View>
);

/** What promotions take off the flights, and off the add-ons. */
function additionalDiscount(booking: Booking, addOns: readonly AddonRow[]) {
  const { promotionCode } = booking.typeOfSale;
  // A booking on hold that has no record locator yet.
  const isUnpaidHold = !booking.recordLocator && isFareLockBooking(booking);
  // The senior citizen code arrives in the same field as promotion codes, but gives no discount
  // row.
  if (!promotionCode || promotionCode === SENIOR_CITIZEN || isUnpaidHold) return 0;
  // An add-on that costs 400 instead of 500 adds 100 here.
  const offAddons = sum(addOns.map((row) => row.valueWithoutDiscount - row.value));
  return booking.breakdown.journeyTotals.totalDiscount + offAddons;
}

function Rows({ booking, breakUp }: { booking: Booking; breakUp: BreakUp }) {
  const { currencyCode, journeys, isFareBreakupHidden } = booking;
  const show = (amount: number) => showAmount(currencyCode, amount);
  // Its origin labels the taxes of the way out and its destination those of the way back.
  const [first] = journeys;
  const discount = additionalDiscount(booking, breakUp.addOns);
  const names = paymentNames(currencyCode);
  // The amounts are positive here and negated when shown; one that is 0 or absent gets no row.
  const payments = [
    [names.VO, breakUp.voucherApplied],
    [names.TL, breakUp.loyaltyPointsUsed],
    [names.TM, breakUp.tarlaCashUsed],
    [names.GC, breakUp.giftCardUsed],
    [names.CF, breakUp.creditShellUsed],
  ] as const;

  // Additional bags without a price are dropped, while the other two kinds stay in the list at 0
  // and read "Free".
  const baggage = [
    ...breakUp.excessBaggage,
    ...breakUp.additionalBaggage.filter(({ value }) => value !== 0),
    ...breakUp.carryMoreOnboard,
  ];
  // At 0, down from 500, a row reads "Free" beside a struck 500. At 400, down from 500, it reads
  // 500, because `additionalDiscount` counts the other 100 in a row of its own. The Tarla credit
  // is the exception and shows its actual value.
  const priceOf = ({ id, value, valueWithoutDiscount }: AddonRow) =>
    value === 0
      ? { text: 'Free', struckText: valueWithoutDiscount ? show(valueWithoutDiscount) : undefined }
      : { text: show(id === TARLA_CREDIT_SSR_KEY ? value : valueWithoutDiscount) };

  return (
    <>
      {!isFareBreakupHidden && first && (
        <>
          {breakUp.mainComponent
            .filter(({ value }) => value !== 0)
            .map(({ id, title, value }) => (
              <Row key={id} title={title} text={show(value)} />
            ))}
          {breakUp.taxOnwardsComponent.map(({ id, title, value }) => (
            <Row key={id} title={`${title} ( ${first.designator.origin} )`} text={show(value)} />
          ))}
          {journeys.length > 1 &&
            breakUp.taxReturnComponent.map(({ id, title, value }) => (
              <Row key={id} title={`${title}( ${first.designator.destination} )`} text={show(value)} />
            ))}
          {baggage.map(({ id, count, title, value }) => (
            <Row key={id} title={`${count} ${title}`} text={value === 0 ? 'Free' : show(value)} />
          ))}
        </>
      )}
      {breakUp.addOns.map((row) => (
        <Row key={row.id} title={row.title} {...priceOf(row)} />
      ))}
      {discount > 0 && <Row isLined title={fareBreakUpTexts.additionalDiscount} text={show(-discount)} />}
      {payments.map(([title, amount]) =>
        amount ? <Row key={title} isLined title={title} text={show(-amount)} /> : null,
      )}
    </>
  );
}

type Props = ReviewChoices & {
  currentBooking: Booking;
  /** Shows the totals. */
  bookingFlow?: boolean;
  /**
   * Leaves out the price rows and the totals, even together with `bookingFlow`.
   */
  modificationFlow?: boolean;
  /**
   * Leaves out the price rows, but not the totals of `bookingFlow`.
   */
  cancellationFlow?: boolean;
  tripDetailsFlow?: boolean;
  isPrepayment?: boolean;
  isConfirmation?: boolean;
  /** The dialog around it has a border of its own. */
  openAsModal?: boolean;
};

/** The price of a booking as one short list. */
export function ReviewFareBreakup({ currentBooking, openAsModal, ...props }: Props) {
  // Comes before the early return because hooks have to run in the same order on every render.
  const { isDesktop } = useContext(ScreenDimsContext);
  const { modificationFlow, cancellationFlow, tripDetailsFlow } = props;
  const { currencyCode, breakdown, journeys } = currentBooking;
  if (journeys.length === 0) return null;
  // `props` still holds the flow flags, which are passed along with the choices.
  const breakUp = getReviewFareBreakUp(currentBooking, props);
  // A held fare gets two totals: the amount of the break-up under the fare lock label, and the
  // balance due as "Total". Otherwise the break-up's amount is the only one.
  const isHeld = isFareLockBooking(currentBooking);
  // Trip details hide the flights at every width; the other three flags do so only off the
  // desktop.
  const hidesFlights =
    tripDetailsFlow || (!isDesktop && (props.isPrepayment || props.isConfirmation || cancellationFlow));

  return (
    <View style={[styles.summary, !openAsModal && baseStyleSheet.fullBorder]}>
      {isDesktop && <Heading isContainer label="Price Summary" />}
      {!hidesFlights && <ReviewDetails booking={currentBooking} />}
      {!cancellationFlow && !modificationFlow && <Rows booking={currentBooking} breakUp={breakUp} />}
      {props.bookingFlow && !modificationFlow && (
        <>
          {isHeld && (
            <Total
              title={fareBreakUpTexts.bookingFlow.fareLockLabel}
              text={showAmount(currencyCode, breakUp.totalAmount)}
            />
          )}
          <Total title="Total" text={showAmount(currencyCode, isHeld ? breakdown.balanceDue : breakUp.totalAmount)} />
        </>
      )}
    </View>
  );
}

/**
 * The negative margin of `total` cancels the padding of `summary`, both 16, so its coloured band
 * reaches the edges while the text stays in line with the rows.
 */
const styles = StyleSheet.create({
  summary: { gap: 4, padding: 16, backgroundColor: baseStyleGuide.white },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 5 },
  title: { flexShrink: 1 },
  struck: { opacity: 0.5, textDecorationLine: 'line-through' },
  total: {
    marginHorizontal: -16,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: baseStyleGuide.bridalHeathApproxColor,
  },
  totalText: { fontWeight: baseStyleGuide.boldFontWeight },
});
