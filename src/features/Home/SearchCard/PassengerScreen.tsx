/*
 * Edits the number of passengers of each type. usePassengerCounts starts from the stored counts
 * and holds the edited ones along with the message to show. Each change passes through its
 * handler, the rows are worked out anew from the result, and the store is updated only when
 * EditorScreen calls `save`.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NumberCounter } from '#/components/NumberCounter';
import { Text } from '#/components/Text';
import { updatePax } from '#/features/App/model/actions';
import { selectSearchParams } from '#/features/App/model/selectors';
import { offeredPassengerRows } from '#/features/SearchPage/model/rules/passengers';
import { GroupBookings } from '#/shared/SearchForm/GroupBookings';
import { FeatureConfigContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { EditorScreen } from './EditorScreen';
import { usePassengerCounts } from './usePassengerCounts';

export default function PassengerScreen() {
  const dispatch = useDispatch();
  const featureConfig = useContext(FeatureConfigContext);
  const { pax: stored, specialCategory } = useSelector(selectSearchParams);
  const { pax, isChanged, errMsg, changeHandler, showTravellerErrorMsg } = usePassengerCounts(stored);

  const save = () => {
    // Unchanged counts are not dispatched, so "Done" alone leaves the stored search as it is.
    if (isChanged) dispatch(updatePax(pax));
  };

  // The rows follow from the edited `pax`, not the stored one, so one type's limits can react to a
  // change in another. A locked row gets 0 for both limits, whatever its own are, which leaves no
  // room to count. The message element is rendered even when empty: a live region has to be in
  // place before its text changes for screen readers to announce it reliably. The limits come
  // after the `range` spread, so they win.
  return (
    <EditorScreen title="Passengers" name="Travellers" save={save}>
      <View style={styles.content}>
        <View>
          <Text role="heading" aria-level={2} style={styles.heading}>
            Passengers
          </Text>
          <Text role="status" aria-live="polite" style={styles.message}>
            {errMsg}
          </Text>
        </View>
        {offeredPassengerRows({ pax, specialCategory }, featureConfig).map(
          ({ type, title, hint, uLimit, isLocked, leastOpen, ...range }) => (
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
          ),
        )}
        <GroupBookings />
      </View>
    </EditorScreen>
  );
}

const { defaultPadding, error, primaryBtnFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  content: { gap: 24, padding: defaultPadding },
  heading: { fontSize: baseStyleGuide.largeFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  // Its second line, in narrow windows, takes the gap below: the numbers must not move under the finger.
  message: { minHeight: 36, marginTop: 6, marginBottom: -16, color: error, fontSize: primaryBtnFontSize },
});
