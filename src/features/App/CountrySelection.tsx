import { useDispatch, useSelector } from 'react-redux';
import CountryPage from '#/shared/CountryChoice/CountryPage';
import type { CountryInfo } from '#/types/country';
import { updateNewUser } from './model/actions';
import { selectNewUser } from './model/selectors';

export default function CountrySelection() {
  const dispatch = useDispatch();
  const { contactDetails } = useSelector(selectNewUser);

  const choose = (countryDetails: CountryInfo) => {
    const userName = countryDetails.dial_code.replace('+', '');
    dispatch(updateNewUser({ contactDetails: { ...contactDetails, countryDetails, mobileNumber: '', userName } }));
  };

  return <CountryPage current={contactDetails.countryDetails} onChoose={choose} />;
}
