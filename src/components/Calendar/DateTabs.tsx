/*
 * Shows the departure and return dates as two tabs above the months of the calendar. It keeps
 * nothing itself: the dates and the active tab come in through `choice`, and presses go back to
 * the calendar, which draws the tabs again with the new choice. The active tab matters beyond its
 * looks, since `chooseDay` reads it to decide which date the next chosen day becomes.
 */
import { StyleSheet, View } from 'react-native';
import { Centred } from '#/components/Centred';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CancelReturnDate, DepartureFlightIcon, ReturnFlightIcon } from '#/icons';
import type { HighlightedDateType, TripDate } from '#/types/search';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { ONWARD_JOURNEY, RETURN_JOURNEY } from '#/utils/tripTypes';
import type { DateChoice } from './dateChoice';

/**
 * Keyed by the journey constants that also name the tab in `DateChoice`, so a tab finds its title
 * and icon by its type.
 */
const tabs = {
  [ONWARD_JOURNEY]: { title: 'Departure Date', Icon: DepartureFlightIcon },
  [RETURN_JOURNEY]: { title: 'Return Date', Icon: ReturnFlightIcon },
};

/**
 * Without a `date` the tab reads 'Select Date' and its icon loses the highlight colour. This
 * doesn't depend on `isActive`: an empty tab can be the active one.
 */
type TabProps = { type: HighlightedDateType; date: TripDate; isActive: boolean; onPress: () => void };

function DateTab({ type, date, isActive, onPress }: TabProps) {
  const { title, Icon } = tabs[type];
  return (
    <Touchable role="tab" aria-selected={isActive} onPress={onPress} style={[styles.tab, isActive && styles.activeTab]}>
      <Icon width={20} height={14} fill={date ? baseStyleGuide.secondaryColor : baseStyleGuide.silverChaliceColor} />
      <View>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.date}>{date ? dateUtils.format(date, 'ddd, D MMM YYYY') : 'Select Date'}</Text>
      </View>
    </Touchable>
  );
}

type Props = {
  choice: DateChoice;
  toggleTabs: (tab: HighlightedDateType) => void;
  /**
   * The remove button shows only when this is given and a return date is set.
   */
  onRemoveReturnDate?: () => void;
};

export function DateTabs({ choice: { onWardDate, returnDate, tab }, toggleTabs, onRemoveReturnDate }: Props) {
  // The remove button lies over the right end of the return tab but is a sibling of the tab list,
  // so pressing it doesn't select that tab too.
  return (
    <View style={styles.bar}>
      <Centred>
        <View role="tablist" style={styles.tabs}>
          <DateTab
            type={ONWARD_JOURNEY}
            date={onWardDate}
            isActive={tab === ONWARD_JOURNEY}
            onPress={() => toggleTabs(ONWARD_JOURNEY)}
          />
          <DateTab
            type={RETURN_JOURNEY}
            date={returnDate}
            isActive={tab === RETURN_JOURNEY}
            onPress={() => toggleTabs(RETURN_JOURNEY)}
          />
        </View>
        {returnDate !== '' && onRemoveReturnDate && (
          <Touchable aria-label="Remove the return date" onPress={onRemoveReturnDate} style={styles.remove}>
            <View style={styles.removeMark}>
              <CancelReturnDate width={16} height={16} viewBox="0 0 14 14" />
            </View>
          </Touchable>
        )}
      </Centred>
    </View>
  );
}

const { boulderApproxColor, regularFontSize, secondaryColor, smallFontSize, white } = baseStyleGuide;

/**
 * An idle tab has the same 3-pixel bottom border, only transparent, so activating it changes a
 * colour and doesn't shift the text.
 */
const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    backgroundColor: white,
    boxShadow: `0 1px 4px ${baseStyleGuide.baseDarkTextColorWithOpacity(0.2)}`,
  },
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 60,
    paddingHorizontal: 12,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  activeTab: { borderBottomColor: secondaryColor },
  title: { color: boulderApproxColor, fontSize: smallFontSize },
  date: { marginTop: 2, fontSize: regularFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  removeMark: { borderRadius: 8, backgroundColor: baseStyleGuide.silverApproxColor },
  remove: { position: 'absolute', right: 0, top: 0, padding: 12 },
});
