import { StyleSheet } from 'react-native';
import { Text } from '#/components/Text';

const addonsNote = `If you have purchased any additional service on your earlier booking, Please note you might be required to rebook some services affected by the change(s) of flight(s). For pre-booked meals and seats kindly re-select your choice on the flight(s). Any amount variance will be adjusted accordingly.

Note: Pre-booking of meals is available upto 6 hours prior to departure. This meal will be served as per what is available under the selected option.`;

const discountNote = 'Additional discount will be applied as per age of passenger.';

/** Tells what a change of flights does to the add-ons; to super senior citizens, what their fare depends on. */
export const CarryForwardSSR = ({ platinumCitizen }: { platinumCitizen?: boolean }) => (
  <Text style={styles.note}>{platinumCitizen ? discountNote : addonsNote}</Text>
);

const styles = StyleSheet.create({ note: { fontSize: 14, lineHeight: 20 } });
