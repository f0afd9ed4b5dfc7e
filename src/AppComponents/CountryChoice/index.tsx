import { Activity, lazy, type ReactNode, Suspense } from 'react';
import { type Location, useLocation } from 'react-router';
import { Loader } from '#/AppComponents/Loader';
import { navigation } from '#/platform/navigation';
import type { CountryInfo } from '#/types/country';

const CountryPage = lazy(() => import('./CountryPage'));

const LIST = 'countrySelection';

/** The home screen's path has no others below it. */
const isAtList = ({ pathname, hash }: Location) => pathname.endsWith(`/${LIST}`) || hash === `#${LIST}`;

/** Shows the list of countries over the form of the current page, which holds a `CountryChoice`. */
export function openCountryList() {
  const { pathname, search, state } = navigation.location();
  navigation.push(pathname === '/' ? `/${search}#${LIST}` : `${pathname}/${LIST}${search}`, state);
}

type Props = { current: CountryInfo; onChoose: (country: CountryInfo) => void; children: ReactNode };

/** Keeps a form and all that was typed into it while its traveller looks for a country. */
export function CountryChoice({ current, onChoose, children }: Props) {
  const isOpen = isAtList(useLocation());
  return (
    <>
      <Activity mode={isOpen ? 'hidden' : 'visible'}>{children}</Activity>
      {isOpen && (
        <Suspense fallback={<Loader />}>
          <CountryPage current={current} onChoose={onChoose} />
        </Suspense>
      )}
    </>
  );
}
