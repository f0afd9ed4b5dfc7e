/*
 * Draws a bar with a button that opens a modal, where the fares can be held in either of two ways.
 * The bar asks canHoldFares, with the search in the store, the search in the address and the hold
 * settings, and draws nothing when the answer is no. Whether the modal is open is state of the
 * bar; the modal only reports its closing through onClose. A tap on an offer hands its code to
 * createBookingMobile of the page, so nothing is booked or stored here. Prices and currency come
 * from the booking that the bar is given.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Centred } from '#/components/Centred';
import { CustomModal } from '#/components/CustomModal';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CloseIcon } from '#/icons';
import type { Booking } from '#/types/booking';
import { MetaInfoContext } from '#/utils/appContexts';
import { currencySymbol } from '#/utils/currency';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useFlightResults } from '../FlightResultsContext';
import { HOLD_WITH_NAMES, HOLD_WITHOUT_NAMES } from '../model/constants';
import { canHoldFares } from '../model/rules/holdFare';
import { selectSearch } from '../model/selectors';
import { searchPageMessages } from '../model/texts';

/**
 * Used twice, as the title of the modal and as the heading inside the card, so that both say the
 * same.
 */
const HEADING = 'Hold this fare for the next 48 hours with TarlaLock!';
/**
 * A code does three jobs: it finds the price, it tells createBookingMobile which hold was taken,
 * and it is the React key of the button. The codes must therefore differ from each other. The
 * order here is the order of the buttons in their row.
 */
const offers = [
  { code: HOLD_WITH_NAMES, label: 'Hold fare with name' },
  { code: HOLD_WITHOUT_NAMES, label: 'Hold fare without name' },
];

type Props = { currentBooking: Booking; onClose: () => void };

/** Offers to keep the chosen fares for two days, for a fee. */
function FareLock({ currentBooking: { currencyCode, fareLockPrice }, onClose }: Props) {
  const { createBookingMobile } = useFlightResults();
  // The settings may be missing. Without an address for the terms, the sentence below keeps its
  // words but shows them as plain text instead of a link.
  const { fareLockMeta } = useContext(MetaInfoContext);
  // The last entry with a code wins: with 300 and then 500 under one code, the button shows 500. A
  // code without an entry, or an entry without a price, gives 0.
  const priceOf = (code: string) => fareLockPrice.findLast(({ ssrCode }) => ssrCode === code)?.price ?? 0;
  return (
    <CustomModal visible title={HEADING} onClose={onClose}>
      <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
        <View style={styles.card}>
          <Touchable aria-label="Close" onPress={onClose} style={styles.close}>
            <CloseIcon width={14} height={14} fill="none" />
          </Touchable>
          <Text role="heading" aria-level={2} style={styles.heading}>
            {HEADING}
          </Text>
          <View style={styles.offers}>
            {offers.map(({ code, label }) => (
              <CButton
                key={code}
                actionText={`${label} for just ${currencySymbol(currencyCode)}\u00a0${priceOf(code)} per passenger`}
                onPress={() => createBookingMobile(code)}
                customStyles={styles.offer}
              />
            ))}
          </View>
          <Text style={styles.terms}>
            By proceeding with TarlaLock, you agree to have read the applicable{' '}
            {fareLockMeta?.termsConditionsUrl ? (
              <LinkText external to={fareLockMeta.termsConditionsUrl} style={styles.link}>
                terms and conditions
              </LinkText>
            ) : (
              'terms and conditions'
            )}
            .
          </Text>
        </View>
      </View>
    </CustomModal>
  );
}

/** Shows where the chosen fares can be held. */
export function HoldFareBar({ currentBooking }: { currentBooking: Booking }) {
  const { search } = useFlightResults();
  const { fareLockMeta } = useContext(MetaInfoContext);
  // The selector and the hooks around it run before the early return below, because React needs
  // the same hooks in the same order on each render.
  const canHold = canHoldFares(useSelector(selectSearch), search, fareLockMeta);
  const [isOpen, setIsOpen] = useState(false);
  if (!canHold) return null;
  // The modal is mounted only while isOpen is set, which is why its own visible prop can be
  // constant.
  return (
    <View style={styles.bar}>
      <Centred style={styles.content}>
        <CButton
          buttonType="outline"
          actionText={searchPageMessages.holdNow.buttonText}
          onPress={() => setIsOpen(true)}
          customStyles={styles.button}
          customTextStyles={styles.buttonText}
        />
      </Centred>
      {isOpen && <FareLock currentBooking={currentBooking} onClose={() => setIsOpen(false)} />}
    </View>
  );
}

const { boldFontWeight, defaultPadding, smallFontSize, white } = baseStyleGuide;

/**
 * The close button lies over the corner of the card and takes no room in the column. Its padding
 * of 14 around an icon of 14 gives a touch area of 42 by 42. In the row of offers, flex: 1 gives
 * both buttons the same width.
 */
const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: baseStyleGuide.altoApproxColor, backgroundColor: white },
  content: { paddingVertical: 8, paddingHorizontal: defaultPadding },
  button: { paddingVertical: 8 },
  buttonText: { fontSize: baseStyleGuide.mediumFontSize, fontWeight: boldFontWeight },
  card: {
    width: '96%',
    maxWidth: 600,
    gap: 16,
    padding: defaultPadding,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: white,
  },
  close: { position: 'absolute', right: 0, top: 0, zIndex: 1, padding: 14 },
  heading: {
    marginTop: 12,
    paddingHorizontal: 24,
    fontSize: baseStyleGuide.largeFontSize,
    fontWeight: boldFontWeight,
    textAlign: 'center',
  },
  offers: { flexDirection: 'row', gap: 12 },
  offer: { flex: 1, justifyContent: 'center' },
  terms: { fontSize: smallFontSize, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
