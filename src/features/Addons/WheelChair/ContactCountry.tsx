/*
 * Lets the traveller pick a country from the full list, records it through the wheelchair rules
 * and returns to the page before.
 */
import { CountryList } from '#/components/CountryList';
import { navigation } from '#/platform/navigation';
import type { Place } from '#/types/addons';
import type { CountryInfo } from '#/types/country';
import { countryCodes } from '#/utils/countryCodes';
import { useAddons } from '../AddonsContext';
import { type Change, chooseContactCountry, contactCountryOf } from '../model/rules/wheelchairChoice';

/** The countries of the contact number, below the header of the add-ons. */
export function ContactCountry({ place, change }: { place: Place; change: Change }) {
  const choose = (country: CountryInfo) => {
    // Uses the place that change hands in, which is read at the moment of the choice, and not the
    // place of the last render.
    change((addons, at) => chooseContactCountry(addons, at, country));
    navigation.goBack();
  };
  return <CountryList countries={countryCodes} current={contactCountryOf(useAddons(), place)} onChoose={choose} />;
}
