import { type ReactNode, Suspense } from 'react';
import { type Location, useLocation } from 'react-router';
import { KeptPage } from '#/components/KeptPage';
import { lazyScreen } from '#/components/lazyScreen';
import { navigation } from '#/platform/navigation';
import { Loader } from '#/shared/Loader';
import type { CountryInfo } from '#/types/country';

const CountryPage = lazyScreen(() => import('./CountryPage'));

/** The last part of a list's address. */
type ListName = 'countrySelection' | 'nationalitySelection';

interface Listed {
  readonly current: CountryInfo;
  readonly onChoose: (country: CountryInfo) => void;
}

/** The home screen's path has no others below it. */
const nameOf = ({ pathname, hash }: Location) => (hash ? hash.slice(1) : pathname.slice(pathname.lastIndexOf('/') + 1));

/** Shows a list of countries over the form of the current page, which holds a `CountryChoice`. */
export function openCountryList(list: ListName = 'countrySelection') {
  const { pathname, search, state } = navigation.location();
  navigation.push(pathname === '/' ? `/${search}#${list}` : `${pathname}/${list}${search}`, state);
}

type ChoicesProps = { lists: { readonly [name in ListName]?: Listed }; children: ReactNode };

/** Keeps a form and all that was typed into it while its traveller looks for a country, for forms with several lists. */
export function CountryChoices({ lists, children }: ChoicesProps) {
  const name = nameOf(useLocation());
  const list = Object.entries(lists).find(([key]) => key === name)?.[1];
  return (
    <>
      <KeptPage isHidden={list !== undefined}>{children}</KeptPage>
      {list && (
        <Suspense fallback={<Loader />}>
          <CountryPage {...list} />
        </Suspense>
      )}
    </>
  );
}

type Props = Listed & { children: ReactNode };

/** The same for a form with one country, that of a mobile number. */
export const CountryChoice = ({ children, ...countrySelection }: Props) => (
  <CountryChoices lists={{ countrySelection }}>{children}</CountryChoices>
);
