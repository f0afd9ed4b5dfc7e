import { type ReactElement, Suspense } from 'react';
import { Loader } from '#/AppComponents/Loader';
import { preloadable } from '#/utils/preloadable';

const DatePickerScreen = preloadable(() => import('./SearchCard/DatePickerScreen'));
const PassengerScreen = preloadable(() => import('./SearchCard/PassengerScreen'));
const CurrencyScreen = preloadable(() => import('./SearchCard/CurrencyScreen'));
const StationScreen = preloadable(() => import('./SearchCard/StationScreen'));
const SpinWheel = preloadable(() => import('#/containers/Games/SpinWheel'));
const ProfileWebview = preloadable(() => import('./ProfileWebview'));
const ContactUs = preloadable(() => import('#/AppComponents/ContactUs'));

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

/** So that each opens at once. The search's editors come first: they are the likeliest. */
export function preloadSubScreens() {
  const editors = [StationScreen, DatePickerScreen, PassengerScreen, CurrencyScreen];
  for (const screen of [...editors, ContactUs, SpinWheel, ProfileWebview]) screen.preload();
}

export const hasSubScreen = (hash: string) => screens[hash] !== undefined;

/** Fills the window in place of the home screen; one step back in the history closes it. */
export const SubScreen = ({ hash }: { hash: string }) => <Suspense fallback={<Loader />}>{screens[hash]}</Suspense>;
