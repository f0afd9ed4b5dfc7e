import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { BookingRows } from '#/shared/FareBreakUp/BookingRows';
import { PriceRow } from '#/shared/FareBreakUp/PriceRow';
import { fareBreakUpTexts } from '#/shared/FareBreakUp/texts';
import { useIsPriceHidden } from '#/shared/FareBreakUp/useIsPriceHidden';
import { JourneyDetails } from '#/shared/Trip/JourneyDetails';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { Dialog } from '../Dialog';
import { chosenPrices } from '../model/chosenPrices';
import { lostInsuranceNotice } from '../model/rules/insurance/insuranceOffer';

const { initialAmountPaidLabel, totalFareLabel } = fareBreakUpTexts;

function Costs() {
  const addons = useAddons();
  const { travelInsurance = {} } = useContext(MetaInfoContext);
  const notice = lostInsuranceNotice(addons, useAddonsFlow(), useContext(FeatureConfigContext), travelInsurance);
  const { currentBooking } = addons;
  const { currencyCode, breakdown } = currentBooking;
  const breakUp = getFareBreakUp(currentBooking, chosenPrices(addons));
  const isHidden = useIsPriceHidden(currentBooking);
  const paid = breakdown.balanceDue - breakdown.totalAmount;

  return (
    <>
      <View>
        <JourneyDetails booking={currentBooking} breakUp={breakUp} startsClosed />
        {!isHidden && <BookingRows booking={currentBooking} breakUp={breakUp} />}
      </View>
      <View style={styles.payable}>
        {!isHidden && <PriceRow title={totalFareLabel} value={breakUp.totalAmount} currencyCode={currencyCode} />}
        {!isHidden && paid !== 0 && (
          <PriceRow title={initialAmountPaidLabel} value={paid} currencyCode={currencyCode} />
        )}
        <PriceRow title="Payable Amount (Incl. of taxes)" value={breakUp.amountToPay} currencyCode={currencyCode} />
      </View>
      {notice && <Text>{notice}</Text>}
    </>
  );
}

type Props = { isOpen: boolean; onClose: () => void; onConfirm: () => void; onCancel: () => void };

/** What the change of flights costs, before it is booked. */
export const ModifyBooking = ({ isOpen, onClose, onConfirm, onCancel }: Props) => (
  <Dialog title="Modify Booking" isOpen={isOpen} onClose={onClose}>
    <Costs />
    <Text style={styles.question}>Would you like to continue with these modifications?</Text>
    <View style={styles.buttons}>
      <CButton buttonType="outline" actionText="Cancel Changes" onPress={onCancel} />
      <CButton actionText="Confirm Changes" onPress={onConfirm} />
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  payable: { paddingTop: 8, borderTopWidth: 1, borderTopColor: baseStyleGuide.altoApproxColor },
  question: { textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
});
