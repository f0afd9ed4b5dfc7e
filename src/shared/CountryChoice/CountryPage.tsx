/*
 * Draws the full list of countries as a page of its own and closes that page once one is picked.
 */
import { CountryList } from '#/components/CountryList';
import { navigation } from '#/platform/navigation';
import { Page } from '#/shared/Page';
import type { CountryInfo } from '#/types/country';
import { countryCodes } from '#/utils/countryCodes';

type Props = { current: CountryInfo; onChoose: (country: CountryInfo) => void };

export default function CountryPage({ current, onChoose }: Props) {
  // `onChoose` runs before the page is left, so the form is told of the country first.
  const choose = (country: CountryInfo) => {
    onChoose(country);
    navigation.goBack();
  };
  return (
    <Page title="Select Country" backButtonTestID="select-country">
      <CountryList countries={countryCodes} current={current} onChoose={choose} />
    </Page>
  );
}
