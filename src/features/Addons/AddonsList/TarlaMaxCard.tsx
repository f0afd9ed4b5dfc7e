/*
 * Draws the card of the bundle, with a layout of its own around the shared CardButton. The model
 * says whether the bundle is active and open; whether the card is unfolded and whether the notice
 * shows is local state. A press on the folded card opens the notice, the rows or the seat map, and
 * a press on the unfolded one folds it unless the model finds a gap in the choices. Pitch runs its
 * timer in its own state, so a change of text does not render the whole card again.
 */
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import type { AppState } from '#/features/App/model/appState';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { takesPromoCodes } from '#/features/PrePayment/model/benefits/rules/promoCodes';
import { MetaInfoContext } from '#/utils/appContexts';
import { checkPromocode } from '#/utils/booking/vouchers';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { isCardOpen } from '../model/cards';
import { readTarlaMax } from '../model/choices';
import { carriesInfant } from '../model/rules/seats/cabin';
import { maxSeatShortage } from '../model/rules/seats/maxSeatShortage';
import { selectLoadedAddons } from '../model/selectors';
import { checkTarlaMaxChoices, isTarlaMaxActive } from '../model/tarlaMaxCard';
import { useAddonScreens } from '../useAddonScreens';
import { CardButton } from './Card';
import { ChoiceRows } from './ChoiceRows';
import { iconOf } from './cards';
import { InfantSeatNotice } from './InfantSeatNotice';

/**
 * Used as it is for a first choice, and with a place added to edit one flight. The const assertion
 * keeps the literal types of both fields, which would otherwise widen to string.
 */
const SEAT_MAP = { path: 'seatmap', subFlow: 'tarlaMax' } as const;

const BENEFITS = [
  { title: 'Seat with extra legroom', icon: iconOf('TMax') },
  { title: 'Meal with beverage', icon: iconOf('Tmax-meal') },
  { title: 'Priority check-in, boarding and baggage delivery', icon: iconOf('priority-service') },
];

/**
 * Milliseconds for which each text stays: the offer appears after 1200, gives way at 2400 and
 * returns at 3600.
 */
const PHASE = 1200;

/** Takes turns with the campaign, for those whom it addresses: its code is for new bookings without another one. */
function Pitch() {
  const { clubInfo } = useSelector(selectCurrentUserInfo);
  const { currentBooking } = useAddons();
  const { flow } = useAddonsFlow();
  // The context is read in the first operand, which runs on each render. Behind the && the hook
  // would be called on some renders and skipped on others, which React does not allow.
  const takesCode = takesPromoCodes(currentBooking, useContext(MetaInfoContext)) && !checkPromocode(currentBooking);
  // All three must hold. A new booking by a club member, for example, gets no offer and keeps the
  // text about the benefits.
  const hasOffer = flow === 'bookingFlow' && !clubInfo?.clubName && takesCode;
  const [showsOffer, setShowsOffer] = useState(false);

  // Without an offer no timer starts. When the offer lapses or the card goes away, the cleanup
  // stops the interval, which would otherwise go on setting state.
  useEffect(() => {
    if (!hasOffer) return;
    const timer = setInterval(() => setShowsOffer((shown) => !shown), PHASE);
    return () => clearInterval(timer);
  }, [hasOffer]);

  // showsOffer may still be true when the offer lapses, as stopping the timer does not reset it,
  // so both are tested. The two keys make React mount a new text at each turn instead of altering
  // the old one.
  return hasOffer && showsOffer ? (
    <Text key="offer" style={styles.pitch}>
      <Text style={styles.strong}>Limited-time Offer: </Text>
      <Text style={styles.highlight}>FLAT 30% OFF</Text>
      {'\n'}Code: TMAX30
    </Text>
  ) : (
    <Text key="benefits" style={styles.pitch}>
      Priority Privileges, Complimentary Meal and Beverage.
    </Text>
  );
}

/** The bundle of seat, meal and priority: what it brings, and who has it. */
export function TarlaMaxCard() {
  const store = useStore<AppState>();
  const addons = useAddons();
  const addonsFlow = useAddonsFlow();
  const openScreen = useAddonScreens();
  // Evaluated on mount: a booking that already has the bundle on a journey starts unfolded. Later
  // changes to the journeys do not move the card.
  const [isUnfolded, setUnfolded] = useState(addons.tarlaMaxFareJourneys.length > 0);
  const [isNoticeOpen, setNoticeOpen] = useState(false);
  const isActive = isTarlaMaxActive(addons, addonsFlow);
  const isClosed = !isCardOpen(addons, addonsFlow, 'tarlaMax');

  // Reads the store at the press, so the check sees the choices as they are then. If it returns an
  // action, that is dispatched and the card stays unfolded; with no gap, or no loaded add-ons, the
  // card folds.
  const fold = () => {
    const current = selectLoadedAddons(store.getState());
    const gap = current && checkTarlaMaxChoices(current, addonsFlow, store.getState().app);
    if (gap) store.dispatch(gap);
    else setUnfolded(false);
  };
  // The shortage is tested first, so neither the rows nor the seat map open while it lasts, even
  // for an active bundle.
  const unfold = () => {
    if (maxSeatShortage(addons, addonsFlow, (place) => carriesInfant(addons, place))) setNoticeOpen(true);
    else if (isActive) setUnfolded(true);
    else openScreen(SEAT_MAP);
  };

  // While the card is unfolded the button counts as open, even if the bundle has closed. It then
  // still reads "Done" and can be pressed; otherwise the card could not be folded again. The rows
  // do need an open bundle.
  return (
    <View style={styles.card} testID="tarla-max-card">
      <Text style={styles.ribbon}>EXCLUSIVE</Text>
      <View style={styles.head}>
        <View style={styles.words}>
          <Text role="heading" aria-level={2} style={styles.title}>
            TarlaMax
          </Text>
          <Pitch />
        </View>
        <CardButton
          testID="tarla-max-card-add-cta"
          title="TarlaMax"
          label={isUnfolded ? 'Done' : undefined}
          isChosen={isActive}
          isClosed={isClosed && !isUnfolded}
          isUnfolded={isUnfolded}
          leadsOn={!isActive && !isUnfolded}
          onPress={isUnfolded ? fold : unfold}
        />
      </View>
      <View style={styles.benefits}>
        {BENEFITS.map(({ title, icon }) => (
          <View key={title} style={styles.benefit}>
            <Image source={{ uri: icon }} style={styles.icon} alt="" />
            <Text style={styles.benefitText}>{title}</Text>
          </View>
        ))}
      </View>
      {isUnfolded && !isClosed && (
        <ChoiceRows rows={readTarlaMax(addons, addonsFlow)} onEdit={(place) => openScreen({ ...SEAT_MAP, place })} />
      )}
      <InfantSeatNotice isOpen={isNoticeOpen} onClose={() => setNoticeOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: baseStyleGuide.white },
  ribbon: {
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: baseStyleGuide.defaultPadding,
    borderBottomRightRadius: 8,
    backgroundColor: 'rgba(255, 0, 0, 0.1)',
    color: baseStyleGuide.primaryColor,
    fontSize: baseStyleGuide.extraSmallFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: baseStyleGuide.defaultPadding, paddingTop: 8 },
  words: { flex: 1, gap: 2 },
  title: {
    fontSize: baseStyleGuide.mediumFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
    color: baseStyleGuide.primaryColor,
  },
  /** Room for two lines, so that nothing below moves when the texts take turns. */
  pitch: { ...baseStyleSheet.smallBlackNormalFonts, lineHeight: 16, minHeight: 32 },
  strong: { fontWeight: baseStyleGuide.boldFontWeight },
  highlight: { fontWeight: baseStyleGuide.boldFontWeight, color: baseStyleGuide.primaryColor },
  benefits: { flexDirection: 'row', gap: 12, paddingHorizontal: baseStyleGuide.defaultPadding, paddingBottom: 16 },
  benefit: { flex: 1, alignItems: 'center', gap: 4 },
  icon: { width: 25, height: 25 },
  benefitText: { ...baseStyleSheet.extraSmallBlackNormalFonts, textAlign: 'center' },
});
