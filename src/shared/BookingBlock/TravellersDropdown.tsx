/*
 * Shows how many passengers of each type a search has and lets the user change the counts. The
 * rows, with their limits and locks, are worked out from the search and the feature config on each
 * render, so a change to one type can move the limits of another. Nothing is kept here: a counter
 * sends the new counts to the store, and the label and rows follow from the search.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CButton } from '#/components/CButton';
import { CounterCTA } from '#/components/CounterCTA';
import { Dropdown } from '#/components/Dropdown';
import { DropdownContent } from '#/components/DropdownContent';
import { DropdownLabel } from '#/components/DropdownLabel';
import { Text } from '#/components/Text';
import { updatePax } from '#/features/App/model/actions';
import {
  getPaxTypeCountLabel,
  offeredPassengerRows,
  withoutLoneInfants,
} from '#/features/SearchPage/model/rules/passengers';
import { GroupBookings } from '#/shared/SearchForm/GroupBookings';
import type { SearchParams } from '#/types/search';
import { FeatureConfigContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { downArrow } from './downArrow';
import type { BlockList } from './useOpenList';

/** Each change counts at once. */
export function TravellersDropdown({ search, list }: { search: SearchParams; list: BlockList }) {
  const dispatch = useDispatch();
  const rows = offeredPassengerRows(search, useContext(FeatureConfigContext));
  // The counter hands over the new count, not a step. It is put into a copy of the whole record,
  // which goes through withoutLoneInfants before it is stored, so one press can change more than
  // one type.
  const { pax } = search;

  // The lower end of a counter is leastOpen, or enabledLowerLimit where leastOpen is 0 or not
  // given. Done only closes the panel, since there is nothing left to store.
  return (
    <Dropdown visible={list.isOpen} onOutsideClickHandler={list.close} extStyles={{ wrapperStyles: styles.dropdown }}>
      <DropdownLabel
        title="Passengers"
        label={getPaxTypeCountLabel(pax)}
        icon={downArrow}
        onClickHandler={list.isOpen ? list.close : list.open}
        testID="home-page-travellers"
      />
      <DropdownContent visible={list.isOpen} isTravellersDropdown extStyles={{ container: styles.panel }}>
        <View style={styles.content}>
          {rows.map(({ type, title, hint, isLocked, leastOpen, enabledLowerLimit, enabledUpperLimit }) => (
            <View key={type} style={[styles.row, isLocked && styles.lockedRow]}>
              <View style={styles.name}>
                <Text style={styles.title}>{title}</Text>
                <Text style={styles.hint}>{hint}</Text>
              </View>
              <CounterCTA
                count={pax[type]}
                minCount={leastOpen || enabledLowerLimit}
                maxCount={enabledUpperLimit}
                onClickHandler={(count) => dispatch(updatePax(withoutLoneInfants({ ...pax, [type]: count })))}
                disabled={isLocked}
                accessibilityLabel={title}
                testID={`${title}-testID`}
              />
            </View>
          ))}
          <GroupBookings />
          <CButton
            actionText="Done"
            onPress={list.close}
            testID="home-page-travellers-done-cta"
            customStyles={styles.done}
          />
        </View>
      </DropdownContent>
    </Dropdown>
  );
}

/**
 * The panel is as wide as its box but at least 340, so in a narrow box it reaches beyond it. The 7
 * of the dropdown is a share, weighed against the 3 of the currency box where both stand in one
 * row.
 */
const styles = StyleSheet.create({
  dropdown: { flex: 7 },
  panel: { width: '100%', minWidth: 340, maxHeight: 420 },
  content: { gap: 14, padding: baseStyleGuide.defaultPadding },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lockedRow: { opacity: 0.4 },
  name: { flex: 1 },
  title: { fontWeight: baseStyleGuide.boldFontWeight },
  hint: { color: baseStyleGuide.boulderApproxColor, fontSize: baseStyleGuide.smallFontSize },
  done: { alignSelf: 'flex-end' },
});
