import { View } from 'react-native';
import { openCountryList } from '#/AppComponents/CountryChoice';
import { CountryField } from '#/components/CountryField';
import { Text } from '#/components/Text';
import { baseStyleSheet } from '#/utils/styleGuide';
import { countryOf } from './model/rules/countryOf';
import { bookingPageTexts } from './model/texts';

type Props = { nationality: string; disabled?: boolean };

/** Opens the list `nationalitySelection`. */
export const NationalityField = ({ nationality, disabled }: Props) => (
  <View>
    <Text style={baseStyleSheet.labelStyles}>{bookingPageTexts.editPassenger.nationality}</Text>
    <CountryField
      country={countryOf(nationality)}
      onPress={() => openCountryList('nationalitySelection')}
      showCountryName
      disabled={disabled}
      testID="nationalitySelection-field"
    />
  </View>
);
