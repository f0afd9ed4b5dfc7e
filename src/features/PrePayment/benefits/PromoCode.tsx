import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Section } from '#/components/Section';
import { Touchable } from '#/components/Touchable';
import { addError } from '#/features/App/model/actions';
import { PromocodeIcon, SearchAutocompleteCloseIcon } from '#/icons';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { withoutEnds } from '#/utils/readEntry';
import { baseStyleGuide } from '#/utils/styleGuide';
import { trackBenefitPress } from '../analytics';
import { Entry } from '../entries/Entry';
import { EntryInput } from '../entries/EntryInput';
import { applyPromocode, removePromocode } from '../model/benefits/actions';
import { pendingPromoCode, promoRefusal, takesPromoCodes } from '../model/benefits/rules/promoCodes';
import { selectPrePayment } from '../model/selectors';
import type { Sale } from '../model/types';

const verdicts = {
  applied: { text: 'Yay! Promocode applied!', isError: false },
  refused: { text: 'Not Applicable!', isError: true },
};

/** Takes a code for a lower price, and takes it off again. */
export function PromoCode({ sale }: { sale: Sale }) {
  const dispatch = useDispatch();
  const { disablePromocode } = useContext(FeatureConfigContext);
  const metaInfo = useContext(MetaInfoContext);
  const state = useSelector(selectPrePayment);
  const [typed, setTyped] = useState('');
  const [wasPressed, setWasPressed] = useState(false);
  if (disablePromocode || !takesPromoCodes(sale.booking, metaInfo)) return null;

  const { promotionCode } = sale.booking.typeOfSale;

  const press = () => {
    const refusal = promoRefusal(sale.booking, state);
    if (refusal) {
      dispatch(addError(refusal));
    } else if (promotionCode) {
      dispatch(removePromocode());
      setTyped('');
      setWasPressed(false);
    } else {
      trackBenefitPress('Apply_Promo');
      dispatch(applyPromocode(typed));
      setWasPressed(true);
    }
  };

  const isRefused = wasPressed && state.pendingBenefits === 0;
  const isApplied = pendingPromoCode(sale.booking, state) !== undefined;
  const verdict = isApplied ? verdicts.applied : isRefused ? verdicts.refused : undefined;
  return (
    <Section
      title="Apply Offer Coupon"
      info="Use promotion code and avail discounts"
      side={<PromocodeIcon width={32} height={32} />}
    >
      <View style={styles.row}>
        <Entry title="Promo code" message={verdict} style={styles.entry}>
          <EntryInput
            value={promotionCode || typed}
            onChangeText={setTyped}
            onSubmitEditing={promotionCode ? undefined : press}
            editable={!promotionCode}
            placeholder="Enter promocode"
            aria-label="Promo code"
            isCode
            read={withoutEnds}
            style={Boolean(promotionCode) && styles.applied}
            testID="promocode"
          />
        </Entry>
        {promotionCode ? (
          <Touchable aria-label="Remove promo code" onPress={press} hitSlop={12} testID="promocode-remove">
            <SearchAutocompleteCloseIcon width={20} height={20} fill={baseStyleGuide.doveGrayApproxColor} />
          </Touchable>
        ) : (
          <CButton actionText="APPLY" buttonType="outline" onPress={press} testID="promocode-apply" />
        )}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  entry: { flex: 1 },
  applied: { color: baseStyleGuide.doveGrayApproxColor },
});
