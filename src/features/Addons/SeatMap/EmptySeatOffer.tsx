/*
 * Offers the seats beside a passenger in a dialog: the rest of a half row of three, or one
 * neighbouring seat. While the price is loading, a loader dialog stands in its place. After that
 * the traveller picks a kind, accepts the terms and continues, or skips, and the caller hears of
 * it through onContinue or onSkip. The choice is cleared on every way out, whereas the agreement
 * and the promotion flag last as long as the component stays mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Checkbox } from '#/components/Checkbox';
import { CustomModal } from '#/components/CustomModal';
import { LinkText } from '#/components/Link';
import { RadioButton } from '#/components/RadioButton';
import { Text } from '#/components/Text';
import { takeLostFocus } from '#/platform/focus';
import { LoaderIOS } from '#/shared/Loader';
import type { SeatUnit } from '#/types/seatMap';
import { currencySymbol } from '#/utils/currency';
import { settings } from '#/utils/settings';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import type { EmptySeatKind } from '../model/rules/seats/emptySeats';

type Props = {
  visible: boolean;
  /** The price is on its way. */
  isLoading: boolean;
  /** From the window to the aisle. */
  halfRow: readonly SeatUnit[];
  /** Nobody else sits in it, or could. */
  isRowEmpty: boolean;
  /** Of one seat. */
  price: number;
  currencyCode: string;
  onContinue: (kind: EmptySeatKind) => void;
  onSkip: () => void;
};

const LOADING = 'Fetching empty seat fare';
const TITLE = 'Book Private Row/Extra Seat For Extra comfort and safety';

const PROMOTION = 'Promo offer: Get up to 10kg additional Extra baggage valid till March 31, 2026';
/**
 * The moment right after the last day named in the text. The written offset ties it to one
 * instant, whatever time zone the device is set to.
 */
const PROMOTION_END = new Date('2026-04-01T00:00:00+05:30');

/**
 * The index passed to isChosen counts from the window, as halfRow does. Designators are the keys,
 * so they must differ within the half row.
 */
function Seats({ seats, isChosen }: { seats: readonly SeatUnit[]; isChosen: (index: number) => boolean }) {
  return (
    <View style={styles.seats}>
      {seats.map(({ designator }, index) => (
        <View key={designator} style={[styles.seat, isChosen(index) ? styles.chosenSeat : styles.freeSeat]}>
          <Text style={isChosen(index) ? styles.chosenNumber : styles.freeNumber}>{designator}</Text>
        </View>
      ))}
    </View>
  );
}

/** Offers to keep the seats beside a passenger empty. An agreement to the terms holds for the next offer too. */
export function EmptySeatOffer({ visible, isLoading, halfRow, isRowEmpty, ...props }: Props) {
  // Undefined means that nothing is chosen yet; Continue then passes nothing on to onContinue.
  const [kind, setKind] = useState<EmptySeatKind>();
  const [isAgreed, setIsAgreed] = useState(false);
  // The function form reads the clock once, on mount. Later renders keep the answer, so the line
  // doesn't vanish from a dialog that is already open.
  const [hasPromotion] = useState(() => new Date() < PROMOTION_END);
  const { price, currencyCode, onContinue, onSkip } = props;

  // Forgets the choice so that the next offer starts without one. The callback passed in still
  // sees the kind of its own render, so Continue can report it although the state has just been
  // reset.
  const close = (leave: () => void) => {
    setKind(undefined);
    leave();
  };
  // The seat count is what gets charged, not what gets painted. At a price of 500, the private row
  // paints all three seats but shows 1000 for two, as the third is the passenger's own. The
  // adjacent seat shows 500 and paints the middle seat of three, or both seats of a half row of
  // two. The private row can't be selected unless the whole row is empty.
  const option = (value: EmptySeatKind, label: string, seatCount: number, isChosen: (index: number) => boolean) => (
    <RadioButton
      isSelected={kind === value}
      onSelect={() => setKind(value)}
      disabled={value === 'entireRow' && !isRowEmpty}
      color={baseStyleGuide.secondaryColor}
      style={{ container: styles.option, item: styles.optionContent }}
      testID={value}
    >
      <Seats seats={halfRow} isChosen={isChosen} />
      <View style={styles.price}>
        <Text style={styles.label}>{label}</Text>
        <Text>{`${currencySymbol(currencyCode)} ${stringFormatting.getCurrencyFormatting(seatCount * price)}`}</Text>
      </View>
    </RadioButton>
  );

  // This branch ignores visible: the loader shows for as long as the price is loading. Its key
  // differs from that of the modal below, so React replaces one with the other instead of updating
  // it. It has to come after the hooks, whose state outlives the switch.
  if (isLoading) {
    return (
      <CustomModal key="loader" visible title={LOADING}>
        <LoaderIOS title={LOADING} />
      </CustomModal>
    );
  }
  // Closing the modal itself counts as skipping, just like the Skip button.
  return (
    <CustomModal visible={visible} onClose={() => close(onSkip)} title={TITLE}>
      <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
        <View style={styles.card}>
          <Text ref={takeLostFocus} role="heading" aria-level={2} style={styles.title}>
            {TITLE}
          </Text>
          {hasPromotion && <Text style={styles.promotion}>{PROMOTION}</Text>}
          <View role="radiogroup" aria-label={TITLE}>
            {halfRow.length === 3 && option('entireRow', 'Private Row', 2, () => true)}
            {option('adjacentSeat', 'Adjacent Seat', 1, (index) => halfRow.length === 2 || index === 1)}
          </View>
          <Checkbox
            isSelected={isAgreed}
            onSelect={setIsAgreed}
            accessibilityLabel="I accept Terms & Conditions. of Velora Extra Seat"
            extStyles={{ itemWrapper: styles.terms }}
            labelEl={
              <Text style={styles.termsText}>
                {'I accept '}
                <LinkText external to={`${settings.staticPagesUrl}/ExtraSeat.aspx`} style={styles.link}>
                  Terms & Conditions.
                </LinkText>
                {' of Velora Extra Seat'}
              </Text>
            }
          />
          <View style={styles.buttons}>
            <CButton buttonType="outline" actionText="Skip" onPress={() => close(onSkip)} />
            <CButton
              buttonType={kind && isAgreed ? 'accent' : 'disabled'}
              actionText="Continue"
              onPress={() => close(() => kind && onContinue(kind))}
            />
          </View>
        </View>
      </View>
    </CustomModal>
  );
}

const { baseDarkTextColorWithOpacity, black, primaryGreen, smallFontSize, white } = baseStyleGuide;

const styles = StyleSheet.create({
  card: { width: '90%', maxWidth: 420, gap: 16, padding: 20, borderRadius: 4, backgroundColor: white },
  title: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  promotion: { fontSize: smallFontSize, color: baseDarkTextColorWithOpacity(0.7) },
  option: { paddingVertical: 10 },
  optionContent: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  seats: { flexDirection: 'row', gap: 5 },
  seat: {
    width: 40,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  chosenSeat: { borderColor: primaryGreen, backgroundColor: primaryGreen },
  freeSeat: { borderColor: black, opacity: 0.5 },
  chosenNumber: { fontSize: smallFontSize, color: white },
  freeNumber: { fontSize: smallFontSize },
  price: { alignItems: 'flex-end' },
  label: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  terms: { gap: 10 },
  termsText: { flex: 1, fontSize: smallFontSize, color: baseDarkTextColorWithOpacity(0.7) },
  link: { color: baseStyleGuide.sharonRoseApproxColor },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
});
