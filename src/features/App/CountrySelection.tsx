import { useDispatch, useSelector } from 'react-redux';
import { CountryDropDown } from '#/components/CountryDropDown';
import type { CountryInfo } from '#/types/country';
import { countryCodes } from '#/utils/countryCodes';
import { updateNewUser } from './model/actions';
import { selectNewUser } from './model/selectors';

export default function CountrySelection() {
  const dispatch = useDispatch();
  const { contactDetails } = useSelector(selectNewUser);

  const onUpdateCountryCode = (country: CountryInfo, field = 'countryDetails') => {
    const userName = country.dial_code.replace('+', '');
    dispatch(updateNewUser({ contactDetails: { ...contactDetails, [field]: country, mobileNumber: '', userName } }));
  };

  return (
    <CountryDropDown
      listData={countryCodes}
      selectedCountryDetails={contactDetails.countryDetails}
      headerTitle="Select Country"
      onUpdateCountryCode={onUpdateCountryCode}
    />
  );
}
