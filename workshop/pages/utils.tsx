/*
 * Puts small text, date and storage helpers to work on one page, in a sample for each group. The
 * text checks run again on every keystroke, the dates are worked out from the moment of rendering,
 * and the storage is used only when a button is pressed. The samples share no state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { Sample, Samples } from '../Sample';
import * as dates from '../utils/dates';
import * as stored from '../utils/storage';
import { isExpiryDateValid, isIssuanceDateValid, textChecks, validateInterNationalObject } from '../utils/validations';

const KEY = 'workshop';

const styles = StyleSheet.create({ rows: { alignItems: 'flex-start', gap: 8 } });

function Texts() {
  const [text, setText] = useState('A1234567');
  // The typed text stands in for both names and the number, so one input shows what is said of
  // each of these fields.
  const wrong = validateInterNationalObject({ title: 'Ms', first: text, last: text, number: text });
  return (
    <Sample title="What is said of a typed text">
      <View style={styles.rows}>
        <input aria-label="Text" value={text} onChange={(event) => setText(event.target.value)} />
        {Object.entries(textChecks).map(([name, check]) => (
          <Text key={name}>{`${name}: ${check(text) ? 'yes' : 'no'}`}</Text>
        ))}
        <Text>{`As a traveller: ${Object.values(wrong).join(', ')}`}</Text>
      </View>
    </Sample>
  );
}

function Dates() {
  const now = new Date();
  // `setHours` changes its date in place and returns a timestamp, hence the copy: `now` stays as
  // it is. At 14:05 the two moments lie 14 h 5 min apart.
  const { hours, minutes } = dates.getDurationInHoursAndMinutes(now, new Date(now).setHours(0, 0, 0, 0));
  // Used below as text and as a passport date. `toISOString` gives the day in UTC, which near
  // midnight can differ from the local day.
  const lastYear = dates.subYears(now, 1);
  return (
    <Sample title="Dates">
      <View style={styles.rows}>
        <Text>{`Now: ${dates.getHours(now)}:${dates.getMins(now)}, ${hours} h ${minutes} min into the day`}</Text>
        <Text>{`Month: ${dates.getMonthInMMM(now)}, ${dates.getMonthInNum(now)}`}</Text>
        <Text>{`A year ago: ${dates.fixDateForAllBrowsers(lastYear.toISOString().slice(0, 10))}`}</Text>
        <Text>{`A passport that ended then is valid: ${isExpiryDateValid(lastYear) ? 'yes' : 'no'}`}</Text>
        <Text>{`One given then is: ${isIssuanceDateValid(lastYear, 0, now) ? 'yes' : 'no'}`}</Text>
      </View>
    </Sample>
  );
}

function Storage() {
  const [found, setFound] = useState('');
  async function keep() {
    await stored.saveToStorage(KEY, 'a text');
    await stored.addRetrievedPnrJourneys('[]');
    await stored.setWheelAllotmentWCHU(`${KEY}-wheelchairs`, { segmentText: 'DEL-BOM', seats: 1 });
  }
  // Reads in the order in which `keep` writes. Only the journeys have a fallback: if they can't be
  // fetched, null takes their place and the other two are still shown.
  const read = async () =>
    setFound(
      JSON.stringify([
        await stored.getDataFromStorage(KEY),
        await stored.fetchRetrievedPnrJourneys().catch(() => null),
        await stored.retrieveWheelAllotmentWCHU(`${KEY}-wheelchairs`),
      ]),
    );
  return (
    <Sample title="On the device">
      <View style={styles.rows}>
        <CButton actionText="Keep" onPress={keep} />
        <CButton actionText="Read" onPress={read} />
        <CButton actionText="Forget the text" onPress={() => stored.clearStorageData(KEY)} />
        <Text>{found}</Text>
      </View>
    </Sample>
  );
}

/** Small helpers that no page of the app calls. */
export default () => (
  <Samples width={360}>
    <Texts />
    <Dates />
    <Storage />
  </Samples>
);
