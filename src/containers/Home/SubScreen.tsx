import { lazy, type ReactElement, Suspense } from 'react';
import { Loader } from '#/AppComponents/Loader';
import { preloadable } from '#/utils/preloadable';

const DatePickerScreen = preloadable(() => import('./SearchCard/DatePickerScreen'));
const PassengerScreen = preloadable(() => import('./SearchCard/PassengerScreen'));
const CurrencyScreen = preloadable(() => import('./SearchCard/CurrencyScreen'));
const StationScreen = preloadable(() => import('./SearchCard/StationScreen'));
const SpinWheel = lazy(() => import('#/containers/Games/SpinWheel'));
const ProfileWebview = lazy(() => import('./ProfileWebview'));
const ContactUs = lazy(() => import('./ContactUs'));

const screens: Readonly<Record<string, ReactElement | undefined>> = {
  '#date-picker': <DatePickerScreen />,
  '#traveler-form': <PassengerScreen />,
  '#currency-form': <CurrencyScreen />,
  '#sourceautocomplete': <StationScreen type="origin" />,
  '#destinationautocomplete': <StationScreen key="destination" type="destination" />,
  '#spinWheel-form': <SpinWheel />,
  '#profile-webview': <ProfileWebview />,
  '#contactUs': <ContactUs />,
};

/** Whoever looks at the search will soon open one of its editors. */
export function preloadSearchEditors() {
  for (const screen of [StationScreen, DatePickerScreen, PassengerScreen, CurrencyScreen]) screen.preload();
}

export const hasSubScreen = (hash: string) => screens[hash] !== undefined;

/** Fills the window in place of the home screen; one step back in the history closes it. */
export const SubScreen = ({ hash }: { hash: string }) => <Suspense fallback={<Loader />}>{screens[hash]}</Suspense>;
