import { Activity, type ReactNode } from 'react';
import { useLocation } from 'react-router';
import { Page } from '#/AppComponents/Page';
import { CountryList } from '#/components/CountryList';
import { navigation } from '#/platform/navigation';
import type { CountryInfo } from '#/types/country';
import { countryCodes } from '#/utils/countryCodes';
import { bookingPageTexts } from './model/texts';

export interface CountryField {
  readonly current: CountryInfo;
  readonly choose: (country: CountryInfo) => void;
}

/** The lists by the last part of their addresses. */
type Props = { lists: Readonly<Record<string, CountryField>>; children: ReactNode };

/** A form and the lists of its country fields: it keeps its entries and its place while one of them covers it. */
export function CountryLists({ lists, children }: Props) {
  const field = lists[useLocation().pathname.split('/').at(-1) ?? ''];

  const choose = (country: CountryInfo) => {
    field?.choose(country);
    navigation.goBack();
  };

  return (
    <>
      <Activity mode={field ? 'hidden' : 'visible'}>{children}</Activity>
      {field && (
        <Page title={bookingPageTexts.headerTitle.countrySelection} backButtonTestID="select-country">
          <CountryList countries={countryCodes} current={field.current} onChoose={choose} />
        </Page>
      )}
    </>
  );
}
