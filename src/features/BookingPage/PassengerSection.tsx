import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '#/components/Text';
import { EditIcon, FemaleIcon, MaleIcon, NoAdultIcon } from '#/icons';
import type { Passenger } from '#/types/booking';
import { getPassengerTitle } from '#/utils/booking/passengers';
import { baseStyleGuide } from '#/utils/styleGuide';
import { hasUnsavedEntries } from './model/rules/travellerForm';
import { isPassengerFilled } from './model/rules/travellers';
import { selectBooking } from './model/selectors';
import { UnsavedNote } from './UnsavedNote';

const figures: Readonly<Record<string, typeof MaleIcon | undefined>> = {
  MR: MaleIcon,
  MRS: FemaleIcon,
  MS: FemaleIcon,
};

/** The placeholder shows until the traveller has a name of their own. */
type Props = { passenger: Passenger; placeholderText: string; isEdit?: boolean };

export function PassengerSection({ passenger, placeholderText, isEdit }: Props) {
  const name = isPassengerFilled(passenger) ? passenger.name : null;
  const Figure = figures[name?.title ?? ''] ?? NoAdultIcon;
  const entries = useSelector(selectBooking).travellerEntries[passenger.passengerKey];
  const fullName = name && [getPassengerTitle(passenger), name.first, name.last].join(' ').trim();
  return (
    <View style={styles.row}>
      <Figure width={25} height={25} />
      <View style={styles.words}>
        <Text style={[styles.name, !name && styles.missing]}>{fullName || placeholderText}</Text>
        {hasUnsavedEntries(passenger, entries) && <UnsavedNote />}
      </View>
      {isEdit && <EditIcon width={16} height={16} fill={baseStyleGuide.baseDarkTextColorWithOpacity(0.4)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  words: { flex: 1 },
  name: { fontSize: 14 },
  missing: { color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5) },
});
