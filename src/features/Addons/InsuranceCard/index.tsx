/*
 * Renders the travel insurance card: a header with the lowest price, then either the offer or a
 * notice that none is available. InsuranceCard first decides whether to show anything, then
 * isInsurable picks Offer or NoOffer. The two bodies also act on the store when they open: Offer
 * runs useInsuranceChoice, which records a decline if nothing is opted, and NoOffer withdraws an
 * earlier opt-in. Everything below reads the insurance state through useAddons, so the radios,
 * birth dates and terms follow the store and not local copies.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ConfirmationModal } from '#/components/ConfirmationModal';
import { LinkText } from '#/components/Link';
import { RadioButton } from '#/components/RadioButton';
import { Text } from '#/components/Text';
import { arrowKeys } from '#/platform/arrowKeys';
import type { TravelInsuranceMeta } from '#/types/config';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useOnOpening } from '#/utils/useOnOpening';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { optInsurance } from '../model/actions';
import {
  coverageNotice,
  eligibilityQuestion,
  isInsurable,
  isInsuranceOffered,
} from '../model/rules/insurance/insuranceOffer';
import { Benefits } from './Benefits';
import { BirthDates } from './BirthDates';
import { Shield } from './benefitIcons';
import { InsuranceTerms } from './InsuranceTerms';
import { texts } from './texts';
import { DECLINED, useInsuranceChoice } from './useInsuranceChoice';

/**
 * Holds no selection of its own. The caller derives isSelected from the store, so a press shows as
 * selected once the store has changed.
 */
function Option({ title, isSelected, onSelect }: { title: string; isSelected: boolean; onSelect: () => void }) {
  return (
    <RadioButton isSelected={isSelected} onSelect={onSelect} style={{ container: styles.option }}>
      <Text style={baseStyleSheet.regularBlackNormalFonts}>{title}</Text>
    </RadioButton>
  );
}

/**
 * The radios, the birth dates and the terms checkbox are all driven by the insurance state, while
 * the question dialog depends on isAsking from useInsuranceChoice. When adding needs a
 * confirmation, the first radio stays unselected until YES is pressed, because the choice is
 * dispatched only then.
 */
function Offer() {
  const { isDesktop } = useContext(ScreenDimsContext);
  const metaInfo = useContext(MetaInfoContext);
  const { currentBooking, insurance } = useAddons();
  const choice = useInsuranceChoice();
  const isAbroad = currentBooking.flags.isInternational.booking;
  // Compared with the ids in ADDED (1) and DECLINED (2) of useInsuranceChoice, so the numbers must
  // change together. With any other id neither radio is selected.
  const isAdded = insurance.activeOptionId === 1;
  const notice = coverageNotice(insurance);
  // Without a link for this kind of trip the whole "Click here" line is left out.
  const productNote = isAbroad
    ? metaInfo.internationalTravelInsuranceProductNoteUrl
    : metaInfo.domesticTravelInsuranceProductNoteUrl;

  // Birth dates show as soon as the insurance is added, but the success box also needs at least
  // one eligible traveller. With the insurance added and eligiblePax at 0, the fields are there
  // and the promise that the trip will be insured is not.
  return (
    <>
      <Text style={baseStyleSheet.regularBlackSemiBoldFonts}>{texts.benefits}</Text>
      <Benefits isAbroad={isAbroad} />
      {productNote && (
        <Text style={styles.small}>
          <LinkText to={productNote} external style={styles.link}>
            Click here
          </LinkText>{' '}
          to view all benefits
        </Text>
      )}
      {notice && <Text style={[styles.box, styles.notice]}>{notice}</Text>}
      {isAdded && <BirthDates />}
      <View role="radiogroup" aria-label={texts.title} {...arrowKeys()}>
        <Option title={texts.addInsuranceTitle} isSelected={isAdded} onSelect={choice.add} />
        <Option title={texts.noInsuranceTitle} isSelected={insurance.activeOptionId === 2} onSelect={choice.decline} />
      </View>
      {isAdded && insurance.eligiblePax > 0 && (
        <Text style={[styles.box, styles.success]}>{texts.addInsuranceDescription}</Text>
      )}
      <InsuranceTerms isAbroad={isAbroad} isAccepted={insurance.opt} />
      <ConfirmationModal
        visible={choice.isAsking}
        title={texts.title}
        description={eligibilityQuestion(insurance)}
        primaryButtonText="YES"
        onPrimaryButtonPress={choice.confirm}
        secondaryButtonText="NO"
        onSecondaryButtonPress={choice.refuse}
        isDesktop={isDesktop}
      />
    </>
  );
}

/** What was chosen while it could be had isn't ordered any more. */
function NoOffer() {
  const dispatch = useDispatch();
  const { insurance } = useAddons();
  useOnOpening(() => {
    // The check spares the store a needless action when nothing was opted. DECLINED clears the
    // opt-in and selects option 2 in one step.
    if (insurance.opt) dispatch(optInsurance(DECLINED));
  });
  return <Text style={styles.closed}>{texts.notAvailable}</Text>;
}

/**
 * Gives the "starting at" price for the header, or undefined when the metadata has none for this
 * kind of trip, which hides the card.
 */
function lowestPrice({ domestic, international }: TravelInsuranceMeta, isAbroad: boolean) {
  if (!isAbroad) return domestic?.insurancePrice;
  const prices = international?.insurancePrice;
  // Takes the cheaper of the one-way and round-trip prices for travellers below 60. With 500 for
  // onwardTrip and 800 for roundTrip the header says 500. If the international prices are missing,
  // the && passes undefined on instead of reading their fields.
  return prices && Math.min(prices.onwardTrip.below_60, prices.roundTrip.below_60);
}

/** Offers travel insurance for the whole trip. */
export function InsuranceCard() {
  const features = useContext(FeatureConfigContext);
  // The empty default lets lowestPrice destructure it when the metadata has no insurance section;
  // the price is then undefined.
  const { travelInsurance = {} } = useContext(MetaInfoContext);
  const addons = useAddons();
  const { currentBooking } = addons;
  const addonsFlow = useAddonsFlow();
  const price = lowestPrice(travelInsurance, currentBooking.flags.isInternational.booking);
  // Must stay below the hooks, since they have to run in the same order on each render. The
  // comparison with undefined, not a falsy test, keeps a price of 0 on display. Returning null
  // mounts neither body, so their opening steps don't run either.
  if (price === undefined || !isInsuranceOffered(addons, addonsFlow, features)) return null;

  return (
    <View testID="addon-insuranceAddon" style={styles.card}>
      <View style={styles.header}>
        <Shield width={32} height={32} />
        <View style={styles.words}>
          <Text role="heading" aria-level={2} style={baseStyleSheet.regularBlackSemiBoldFonts}>
            {texts.title}
          </Text>
          <Text style={baseStyleSheet.smallHalfOpaqueBlackNormalFonts}>
            {`Secure yourself with travel insurance, starting at just ₹ ${price}.`}
          </Text>
        </View>
        <Text style={styles.provider}>{texts.provider}</Text>
      </View>
      {isInsurable(currentBooking, travelInsurance) ? <Offer /> : <NoOffer />}
    </View>
  );
}

const { defaultPadding, mediumBorderRadius, primaryColor, smallFontSize } = baseStyleGuide;

/**
 * The box style is the frame that notice and success share; they follow it in the style array and
 * add their colours.
 */
const styles = StyleSheet.create({
  card: { gap: 16, padding: defaultPadding, backgroundColor: baseStyleGuide.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  provider: {
    width: 65,
    fontSize: baseStyleGuide.extraSmallFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
    color: primaryColor,
    textAlign: 'right',
  },
  closed: { fontSize: smallFontSize, color: baseStyleGuide.sharonRoseApproxColor },
  small: { fontSize: smallFontSize },
  link: { color: primaryColor, textDecorationLine: 'underline' },
  option: { paddingVertical: 8 },
  box: { padding: 12, borderRadius: mediumBorderRadius, fontSize: smallFontSize },
  notice: { color: baseStyleGuide.guardsmanRedApproxColor, backgroundColor: '#fdecec' },
  success: { color: baseStyleGuide.success, backgroundColor: '#edf7e6' },
});
