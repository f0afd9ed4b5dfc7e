import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { DatePicker } from '#/components/DatePicker';
import { Text } from '#/components/Text';
import type { AppState } from '#/features/App/model/appState';
import { birthdaysOf } from '#/features/BookingPage/model/rules/birthdays';
import type { TravellerDobEntry } from '#/types/addons';
import type { Passenger } from '#/types/booking';
import { infantNameFormat, nameOf } from '#/utils/booking/travellerNames';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { setTravellersDobInsurance } from '../model/actions';
import { enterBirthday, isDOBDisable, isInfant } from '../model/rules/insurance/insuredTravellers';

/** An infant's entry has the key of the adult who holds it. */
const nameOfTraveller = (traveller: TravellerDobEntry, passenger: Passenger) => {
  if (!traveller.first) return '';
  return isInfant(traveller) ? infantNameFormat(traveller) : nameOf(passenger);
};

/** The price depends on everybody's age. */
export function BirthDates() {
  const store = useStore<AppState>();
  const dispatch = useDispatch();
  const addonsFlow = useAddonsFlow();
  const { currentBooking, travellersDobList } = useAddons();

  const enter = (position: number, date: Date) => {
    const { travellersDobList: current } = store.getState().addons;
    dispatch(setTravellersDobInsurance(enterBirthday(currentBooking, current, position, date)));
  };

  return travellersDobList.map((traveller, position) => {
    const passenger = currentBooking.passengers[traveller.paxKey];
    if (!passenger) return null;
    const { min, max } = birthdaysOf(currentBooking, passenger);
    const name = nameOfTraveller(traveller, passenger) || `Traveller ${position + 1}`;
    return (
      <View
        key={`${traveller.paxKey}${traveller.passengerTypeCode}`}
        role="group"
        aria-label={`Date of birth: ${name}`}
        style={styles.traveller}
      >
        <Text style={baseStyleSheet.regularBlackSemiBoldFonts}>{name}</Text>
        {!traveller.dob && <Text style={styles.hint}>Please enter the date of birth.</Text>}
        <DatePicker
          dateOfBirth={traveller.dob}
          MIN={new Date(min)}
          MAX={new Date(max)}
          onDateSet={(date) => enter(position, date)}
          disabled={isDOBDisable(currentBooking, addonsFlow, traveller)}
        />
      </View>
    );
  });
}

const styles = StyleSheet.create({
  traveller: { gap: 4 },
  hint: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.error },
});
