import { CountryDropDown } from '#/components/CountryDropDown';
import type { Place } from '#/types/addons';
import { countryCodes } from '#/utils/countryCodes';
import { useAddons } from '../AddonsContext';
import { type Change, chooseContactCountry, contactCountryOf } from '../model/rules/wheelchairChoice';

/** The country of the contact number: a field, and all countries at the address that it opens. */
export function ContactCountry({ place, change }: { place: Place; change: Change }) {
  return (
    <CountryDropDown
      listData={countryCodes}
      selectedCountryDetails={contactCountryOf(useAddons(), place)}
      onUpdateCountryCode={(country) => change((addons, at) => chooseContactCountry(addons, at, country))}
    />
  );
}
