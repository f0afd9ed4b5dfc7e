/*
 * Shows a modal in which passengers are ticked per journey, then opens the boarding pass page for
 * the ticked ones. The names come from the first row, and under each name there is one line per
 * journey, so the list is passengers by journeys. Ticks are not kept here: a line dispatches its
 * journey and passenger key to the store, and both the line and the View button read the result
 * back from the check-in state. That state also holds the ticks of the trip page below, so the
 * page that opens this modal has to reset it on opening and closing.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CheckboxOffIconWeb, CheckboxOnIconWeb, CrossCloseIcon } from '#/icons';
import { navigation } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import { marketOf } from '#/utils/booking/segments';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { setSelectedPassengerKeysJourneyLevel } from '../model/actions';
import { boardingPassPage } from '../model/boardingPassPage';
import type { JourneyRows } from '../model/rules/journeyRows';
import { isAnyPicked, selectionOf } from '../model/rules/picks';
import { selectCheckin } from '../model/selectors';

const TITLE = 'Boarding Pass';

/**
 * The passenger key comes from the first row while `row` may be another journey, so the two are
 * matched inside the line. The name is needed just for the spoken label, as the visible name
 * stands beside the lines.
 */
type LineProps = { row: JourneyRows; paxKey: string; name: string };

/** A passenger on one journey, to be ticked where there is a boarding pass. */
function PassLine({ row: { journey, passengers }, paxKey, name }: LineProps) {
  const dispatch = useDispatch();
  const { journeyKey } = journey;
  const { selectedPassengerKeysJourneyLevel } = useSelector(selectCheckin);
  // A passenger who is not among this journey's passengers ends up the same way as one without a
  // pass: no match, so the line can't be ticked.
  const hasPass = passengers.some((passenger) => passenger.paxKey === paxKey && passenger.hasAnyPass);
  // A journey nobody has been ticked on may have no entry at all, which counts as unticked. The
  // fallback also keeps `aria-checked` a real boolean.
  const isTicked = selectedPassengerKeysJourneyLevel[journeyKey]?.includes(paxKey) ?? false;
  const Box = isTicked ? CheckboxOnIconWeb : CheckboxOffIconWeb;
  const route = marketOf(journey, ' - ');
  // This early return must stay below the two hooks above, because React needs the same hooks to
  // run in each render, whether or not there is a pass.
  if (!hasPass) {
    return (
      <View style={styles.line}>
        <Text style={styles.route}>{route}</Text>
        <Text style={styles.missing}>Not checked In</Text>
      </View>
    );
  }
  return (
    <Touchable
      role="checkbox"
      aria-checked={isTicked}
      aria-label={`${name}, ${route}`}
      onPress={() => dispatch(setSelectedPassengerKeysJourneyLevel({ journeyKey, paxKey }))}
      style={styles.line}
    >
      <Text style={styles.route}>{route}</Text>
      <Box width={20} height={20} color={isTicked ? secondaryColor : baseStyleGuide.borderGrey} />
    </Touchable>
  );
}

/**
 * For a group booking the caller has already cut `rows` down to the one traveller who was chosen,
 * so nobody else is listed here. Without rows the list is empty.
 */
type Props = { booking: Booking; rows: readonly JourneyRows[]; close: () => void };

/** Asks whose boarding passes to show. */
export function BoardingPassPicker({ booking, rows, close }: Props) {
  // The same picks decide how the View button looks and, when it is pressed, go through
  // `selectionOf` to become the selection handed to the boarding pass page.
  const { selectedPassengerKeysJourneyLevel: picks } = useSelector(selectCheckin);
  return (
    <CustomModal visible onClose={close} title={TITLE}>
      <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
        <View style={styles.card}>
          <View style={styles.head}>
            <View style={styles.titles}>
              <Text role="heading" aria-level={2} style={styles.title}>
                {TITLE}
              </Text>
              <Text style={styles.route}>Select passenger(s) to view the boarding pass</Text>
            </View>
            <Touchable aria-label="Close" hitSlop={12} onPress={close}>
              <CrossCloseIcon width={14} height={14} fill={baseStyleGuide.doveGrayApproxColor} />
            </Touchable>
          </View>
          <ScrollView style={styles.list}>
            {rows[0]?.passengers.map(({ paxKey, fullName }) => (
              <View key={paxKey} style={styles.passenger}>
                <Text style={styles.name}>{fullName}</Text>
                <View style={styles.lines}>
                  {rows.map((row) => (
                    <PassLine key={row.journey.journeyKey} row={row} paxKey={paxKey} name={fullName} />
                  ))}
                </View>
              </View>
            ))}
          </ScrollView>
          <CButton
            actionText="View"
            buttonType={isAnyPicked(picks) ? 'default' : 'disabled'}
            onPress={() => navigation.push(boardingPassPage(booking, selectionOf(booking, picks)))}
          />
        </View>
      </View>
    </CustomModal>
  );
}

/**
 * `PassLine` above reads `secondaryColor` from here. That works because components run after the
 * whole module has been evaluated; reading it in top-level code above this line would throw.
 */
const { baseDarkTextColorWithOpacity, boldFontWeight, borderColor, defaultPadding, secondaryColor, smallFontSize } =
  baseStyleGuide;

/**
 * The fixed height of `list` makes long passenger lists scroll inside the card while the heading
 * and the button stay in place. `name` and `lines` share the width equally.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    width: '90%',
    maxWidth: 500,
    padding: defaultPadding,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: baseStyleGuide.white,
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  titles: { flex: 1, gap: 4 },
  title: { fontSize: baseStyleGuide.mediumFontSize, fontWeight: boldFontWeight },
  list: { height: 300 },
  passenger: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: borderColor,
  },
  name: { flex: 1, paddingVertical: 8 },
  lines: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 36, gap: 8 },
  route: { color: baseDarkTextColorWithOpacity(0.6), fontSize: smallFontSize },
  missing: { fontSize: smallFontSize },
});
