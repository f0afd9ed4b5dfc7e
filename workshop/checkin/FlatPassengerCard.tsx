/*
 * Draws the contact and address form of one passenger. The card keeps nothing itself: values come
 * from `entry`, errors from `messages`, and each input reports its change through `enter`. Whether
 * `primaryEntry` is passed decides between two forms, since the primary passenger gets neither the
 * age question nor the offer to reuse an address.
 */
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/Checkbox';
import { CInput } from '#/components/CInput';
import { Text } from '#/components/Text';
import { CodeField, EmailField, MobileField } from '#/features/WebCheckIn/Review/ContactFields';
import type { Passenger } from '#/types/booking';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { FlatEntry, FlatMessages } from './flatForm';

/**
 * The parent owns the entries and passes them down again after each change.
 */
type Props = {
  passenger: Passenger;
  /** Counted from 1. */
  place: number;
  /** Missing on the primary passenger's own card. */
  primaryEntry?: FlatEntry;
  /**
   * What has been entered for this passenger, shown as it is in the fields.
   */
  entry: FlatEntry;
  /**
   * Error texts by field, shown under the input they belong to.
   */
  messages: FlatMessages;
  /**
   * Takes just the fields that changed, so the receiver has to merge them into the entry and keep
   * the rest.
   */
  enter: (change: Partial<FlatEntry>) => void;
};

/** How one passenger is reached on all journeys, and where they stay. */
export function FlatPassengerCard({ passenger, place, primaryEntry, entry, messages, enter }: Props) {
  const { passengerKey, name } = passenger;
  // Built on the passenger's key, so the ids of several cards on one screen stay distinct; the
  // inputs add their own endings, such as `-address`.
  const testID = `pax-id-${passengerKey}`;
  // The email, code and mobile fields share these props and write to the same entry.
  const contactProps = { entry, messages, enter, testID };
  return (
    <View style={styles.card} testID={testID}>
      <Text role="heading" aria-level={3} style={styles.title}>
        {`Traveller ${place}${primaryEntry ? '' : ' (Primary)'}`}
      </Text>
      <CInput isTextInput title="Passenger Name" content={`${name?.first} ${name?.last}`} editable={false} />
      <EmailField {...contactProps} />
      <CodeField {...contactProps} />
      {primaryEntry && (
        <View style={styles.child}>
          <Checkbox
            isRound
            label="Passenger is below 14 years old"
            isSelected={entry.isChildPassenger}
            onSelect={(isChildPassenger) => enter({ isChildPassenger })}
            testID={`${testID}-child`}
          />
          <Text style={styles.note}>For passengers less than 14 year old, please specify guardian phone number</Text>
        </View>
      )}
      <View style={styles.row}>
        <MobileField {...contactProps} />
      </View>
      {primaryEntry && primaryEntry.address !== '' && (
        <Checkbox
          isRound
          label="Address is same as Primary Traveller"
          isSelected={entry.isAddressSame}
          onSelect={(isAddressSame) => {
            // Ticking the box copies the primary passenger's address and pincode into this entry,
            // and unticking empties both. The copy is made at that moment, and the fields below
            // stay editable. The box is offered only once the primary passenger has an address, so
            // there is something to copy.
            const { address, pincode } = isAddressSame ? primaryEntry : { address: '', pincode: '' };
            // All three fields go in one change, so the tick and the address it stands for arrive
            // together.
            enter({ isAddressSame, address, pincode });
          }}
          testID={`${testID}-address-same`}
        />
      )}
      <CInput
        isTextInput
        title="Destination Address"
        content={entry.address}
        onInputChange={(address) => enter({ address })}
        multiline
        isMandatory
        errorMsg={messages.address}
        testID={`${testID}-address`}
      />
      <CInput
        isTextInput
        title="Pincode"
        content={entry.pincode}
        onInputChange={(pincode) => enter({ pincode })}
        keyboardType="phone-pad"
        isMandatory
        errorMsg={messages.pincode}
        testID={`${testID}-pincode`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 20, padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  title: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  child: { gap: 6 },
  note: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
  row: { flexDirection: 'row' },
});
