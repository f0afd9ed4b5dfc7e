import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { addError } from '#/features/App/model/actions';
import { showTotal } from '#/shared/FareBreakUp/amounts';
import type { Booking } from '#/types/booking';
import { roundToCents } from '#/utils/booking/charges';
import { getGiftCardCtaActiveStatusAndLabel } from '#/utils/booking/vouchers';
import { baseStyleGuide } from '#/utils/styleGuide';
import { trackBenefitPress } from '../analytics';
import { addGiftCard, balanceEnquiryGiftCard, removeGiftCard, setGiftCardInfo } from '../model/benefits/actions';
import { giftCardTwice } from '../model/benefits/rules/benefitMessages';
import { pendingBenefits, rateFromRupees } from '../model/benefits/rules/benefits';
import { giftCardsOn } from '../model/benefits/rules/giftCards';
import { selectPrePayment, selectSale } from '../model/selectors';
import { GiftCardForm, noGiftCard } from './GiftCardForm';
import { NoRate } from './NoRate';
import { RedeemedCard } from './RedeemedCard';

/** Up to three gift cards: those that are redeemed, and the next one. */
function GiftCardRows({ booking }: { booking: Booking }) {
  const dispatch = useDispatch();
  const { giftCard, currencyConversionData } = useSelector(selectPrePayment);
  const { checked, redeemed } = giftCard;
  const [entry, setEntry] = useState<typeof noGiftCard | null>(null);

  const cards = giftCardsOn(booking, redeemed);
  const shownEntry = cards.length === 0 ? (entry ?? noGiftCard) : entry;
  const { isGiftCardCtaActive, giftCardCtaLabel } = getGiftCardCtaActiveStatusAndLabel({
    ...booking,
    payments: pendingBenefits(booking),
  });
  const rate = rateFromRupees(booking, currencyConversionData);
  const show = (rupees: number) =>
    rate === undefined ? undefined : showTotal(booking.currencyCode, roundToCents(rupees * rate));
  const balance = checked && show(checked.Amount);

  // A card that was redeemed has a row of its own.
  useEffect(() => {
    setEntry((current) => (redeemed.some(({ cardNumber }) => cardNumber === current?.cardNumber) ? null : current));
  }, [redeemed]);

  const change = (changed: typeof noGiftCard) => {
    setEntry(changed);
    if (checked) dispatch(setGiftCardInfo({ checked: null }));
  };

  const press = (card: typeof noGiftCard) => {
    if (checked) {
      dispatch(addGiftCard(card));
    } else if (redeemed.some(({ cardNumber }) => cardNumber === card.cardNumber)) {
      dispatch(addError(giftCardTwice));
    } else {
      trackBenefitPress('Check_Balance');
      dispatch(balanceEnquiryGiftCard(card));
    }
  };

  return (
    <>
      <Text style={styles.hint}>
        Gift card is a 14-digit number used with a PIN.You can use upto 3 gift cards for a booking.
      </Text>
      <NoRate booking={booking} />
      {cards.map(({ card, paid }, index) => (
        <RedeemedCard
          key={card?.cardNumber ?? index}
          cardNumber={card?.cardNumber}
          balance={card && show(card.Amount)}
          paid={showTotal(booking.currencyCode, paid)}
          onRemove={(cardNumber) => dispatch(removeGiftCard(cardNumber))}
        />
      ))}
      {shownEntry && (
        <GiftCardForm
          entry={shownEntry}
          onChange={change}
          balance={balance ? { text: balance, isEmpty: checked.Amount === 0 } : undefined}
          onPress={() => press(shownEntry)}
        />
      )}
      <View style={styles.more}>
        <CButton
          actionText="+ Add Gift Card"
          buttonType={isGiftCardCtaActive && !shownEntry ? 'outline' : 'disabled'}
          onPress={() => {
            trackBenefitPress('Add_Gift _Card');
            setEntry(noGiftCard);
          }}
          testID="gift-card-add"
        />
        {giftCardCtaLabel !== '' && <Text style={styles.limit}>{giftCardCtaLabel}</Text>}
      </View>
    </>
  );
}

export function GiftCards() {
  const sale = useSelector(selectSale);
  return sale ? <GiftCardRows booking={sale.booking} /> : null;
}

const styles = StyleSheet.create({
  hint: { lineHeight: 20 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  limit: { flexShrink: 1, color: baseStyleGuide.doveGrayApproxColor },
});
