/*
 * Lets the user set the number of travellers with one counter for each type. usePassengerCounts
 * starts from the stored counts and holds the working copy; the counters read their numbers from
 * it and report back through changeHandler and showTravellerErrorMsg. The hook's errMsg fills the
 * status line at the top. The special category of the search decides which types are locked and
 * how low the others may go.
 */
import { useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Header } from '#/components/Header';
import { LinkText } from '#/components/Link';
import { NumberCounter } from '#/components/NumberCounter';
import { Text } from '#/components/Text';
import { updatePax } from '#/containers/App/model/actions';
import { makeSelectSearchParams } from '#/containers/App/model/selectors';
import { isPaxTypeLocked, passengerRows } from '#/containers/SearchPage/model/rules/passengers';
import { navigation } from '#/platform/navigation';
import { FeatureConfigContext } from '#/utils/appContexts';
import { CHILDREN_ONLY_SPECIAL_CATS } from '#/utils/booking/specialFares';
import { safeArea } from '#/utils/safeArea';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { trackClickEventOnHomePage } from '../model/clickAnalytics';
import { usePassengerCounts } from './usePassengerCounts';

const selectSearchParams = makeSelectSearchParams();

/** Edits a copy of the travellers; "Done" stores it. */
export default function PassengerScreen() {
  const dispatch = useDispatch();
  const { disableSeniorCitizenPaxtype } = useContext(FeatureConfigContext);
  const { pax: stored, specialCategory } = useSelector(selectSearchParams);
  const { pax, isChanged, errMsg, changeHandler, showTravellerErrorMsg } = usePassengerCounts(stored);
  // For a category that is in CHILDREN_ONLY_SPECIAL_CATS the open counters get 1 as their lower
  // limit, so none of them can be brought down to zero. For other categories they may reach 0.
  const leastOpen = CHILDREN_ONLY_SPECIAL_CATS.includes(specialCategory) ? 1 : 0;

  const onDone = () => {
    trackClickEventOnHomePage('Travellers', 'Done');
    // An unchanged copy is not dispatched, so opening the screen and pressing Done leaves the
    // stored search alone.
    if (isChanged) dispatch(updatePax(pax));
    navigation.goBack();
  };
  const onClose = () => {
    trackClickEventOnHomePage('Travellers', 'Back');
    navigation.goBack();
  };

  // The status line is rendered even while errMsg is empty: a live region should exist before its
  // text changes in order to be announced, and its minimum height keeps the counters from jumping.
  // The filter on srCitizen takes out that counter alone and does not alter pax.
  return (
    <View role="main" style={styles.screen}>
      {safeArea.renderSafeAreaView()}
      <Header
        headerText="Passengers"
        isBackButton
        backButton={{ cb: onClose, testID: 'home-travellers-back-btn' }}
        isActionItem
        actionItem={{ text: 'Done', cb: onDone, testID: 'home-travellers-action-btn' }}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <View>
          <Text role="heading" aria-level={2} style={styles.heading}>
            Passengers
          </Text>
          <Text role="status" aria-live="polite" style={styles.message}>
            {errMsg}
          </Text>
        </View>
        {passengerRows(pax)
          .filter(({ type }) => type !== 'srCitizen' || !disableSeniorCitizenPaxtype)
          .map(({ type, title, hint, uLimit, ...range }) => {
            // A locked type gets 0 for both limits, which leaves 0 as its only number. An open
            // type with a leastOpen of 1 and a uLimit of, say, 9 runs from 1 to 9.
            const isLocked = isPaxTypeLocked(type, specialCategory);
            // The rest of the row is spread before the other props, so the limits worked out here
            // win over any of the same name in the row.
            return (
              <NumberCounter
                key={type}
                {...range}
                type={type}
                label={{ title, hint }}
                lLimit={isLocked ? 0 : leastOpen}
                uLimit={isLocked ? 0 : uLimit}
                current={pax[type]}
                onChange={(count) => changeHandler(type, count)}
                disabledSelectCallback={(_, count) => showTravellerErrorMsg(type, count)}
                testID={`home-travellers-${type}`}
              />
            );
          })}
        <Text style={styles.groups}>
          For group bookings of more than 9 passengers, click{' '}
          <LinkText to={settings.groupBookingUrl} external style={styles.link}>
            here.
          </LinkText>
        </Text>
      </ScrollView>
    </View>
  );
}

const { defaultPadding, error, primaryBtnFontSize, white } = baseStyleGuide;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  content: { gap: 24, padding: defaultPadding },
  heading: { fontSize: baseStyleGuide.largeFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  message: { minHeight: 20, marginTop: 6, color: error, fontSize: primaryBtnFontSize },
  groups: { fontSize: primaryBtnFontSize, lineHeight: 20 },
  link: { color: baseStyleGuide.primaryColor },
});
