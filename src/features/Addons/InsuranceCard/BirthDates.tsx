/*
 * Shows a date picker for each insured traveller whose passenger is in the booking, and writes the
 * entered birthdays to the store. A day takes two paths: the raw text stays in local state so the
 * picker keeps showing it, while the store gets the day if it lies in the allowed window and an
 * empty string otherwise. Both are addressed by the traveller's position in travellersDobList, so
 * that order must stay stable while the fields are open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { DatePicker } from '#/components/DatePicker';
import { Text } from '#/components/Text';
import type { AppState } from '#/features/App/model/appState';
import type { TravellerDobEntry } from '#/types/addons';
import type { Passenger } from '#/types/booking';
import type { ByKey } from '#/types/byKey';
import { birthdaysOf } from '#/utils/booking/birthdays';
import { infantNameFormat, nameOf } from '#/utils/booking/travellerNames';
import { calendarDay, type DayWindow, isWithin, messageForDay } from '#/utils/calendarDay';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { setTravellersDobInsurance } from '../model/actions';
import { enterBirthday, isDOBDisable, isInfant } from '../model/rules/insurance/insuredTravellers';

/** An infant's entry has the key of the adult who holds it. */
const nameOfTraveller = (traveller: TravellerDobEntry, passenger: Passenger) => {
  // The empty result is falsy, which lets the caller fall back to a numbered label.
  if (!traveller.first) return '';
  return isInfant(traveller) ? infantNameFormat(traveller) : nameOf(passenger);
};

/** The price depends on everybody's age. */
export function BirthDates() {
  const store = useStore<AppState>();
  const dispatch = useDispatch();
  const addonsFlow = useAddonsFlow();
  const { currentBooking, travellersDobList } = useAddons();

  // Days as entered, by position, including those refused for the store. Without it a refused day
  // would vanish from the picker together with the reason for the message.
  const [typed, setTyped] = useState<ByKey<string>>({});

  /** Nobody is insured for a day that can't be right. */
  const enter = (position: number, day: string, days: DayWindow) => {
    // Read at the moment of entry, not from the render, so that the new birthday is merged into
    // the latest list.
    const { travellersDobList: current } = store.getState().addons;
    const birthday = isWithin(days, day) ? day : '';
    setTyped({ ...typed, [position]: day });
    dispatch(setTravellersDobInsurance(enterBirthday(currentBooking, current, position, birthday)));
  };

  return travellersDobList.map((traveller, position) => {
    const passenger = currentBooking.passengers[traveller.paxKey];
    // Skipping inside map keeps the later positions equal to their index in the store's list;
    // filtering first would shift them and save birthdays to the wrong traveller.
    if (!passenger) return null;
    const days = birthdaysOf(currentBooking, passenger);
    const disabled = isDOBDisable(currentBooking, addonsFlow, traveller);
    // An entered day wins over the stored one, even when it is empty, because ?? falls through for
    // null and undefined alone.
    const day = typed[position] ?? calendarDay.ofTime(traveller.dob ?? '');
    const message = disabled ? undefined : messageForDay(days, day, 'Please enter the date of birth.');
    const name = nameOfTraveller(traveller, passenger) || `Traveller ${position + 1}`;
    // The key adds the type code because an infant's entry has the same paxKey as its adult.
    return (
      <View
        key={`${traveller.paxKey}${traveller.passengerTypeCode}`}
        role="group"
        aria-label={`Date of birth: ${name}`}
        style={styles.traveller}
      >
        <Text style={baseStyleSheet.regularBlackSemiBoldFonts}>{name}</Text>
        {message && <Text style={styles.hint}>{message}</Text>}
        <DatePicker day={day} days={days} enter={(entered) => enter(position, entered, days)} disabled={disabled} />
      </View>
    );
  });
}

const styles = StyleSheet.create({
  traveller: { gap: 4 },
  hint: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.error },
});
