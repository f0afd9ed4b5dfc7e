/*
 * Shows a nationality as a labelled country field and opens the country list when pressed. It
 * takes no callback for the choice itself.
 */
import { View } from 'react-native';
import { CountryField } from '#/components/CountryField';
import { Text } from '#/components/Text';
import { bookingPageTexts } from '#/features/BookingPage/model/texts';
import { openCountryList } from '#/shared/CountryChoice';
import { countryOf } from '#/utils/countryOf';
import { baseStyleSheet } from '#/utils/styleGuide';

/**
 * `owner` is joined straight onto the label, so it must bring its own trailing space.
 */
type Props = {
  nationality: string;
  /** "Infant " */
  owner?: string;
  disabled?: boolean;
  /** In a form with several of them, says whose list it is. */
  onOpen?: () => void;
};

/** Opens the list `nationalitySelection`. */
export const NationalityField = ({ nationality, owner = '', disabled, onOpen }: Props) => (
  <View>
    <Text style={baseStyleSheet.labelStyles}>{owner + bookingPageTexts.editPassenger.nationality}</Text>
    <CountryField
      country={countryOf(nationality)}
      onPress={() => {
        // Runs before the list opens, so the host already knows which field a choice belongs to.
        onOpen?.();
        openCountryList('nationalitySelection');
      }}
      showCountryName
      disabled={disabled}
      testID="nationalitySelection-field"
    />
  </View>
);
