import { lazy, type ReactElement, Suspense } from 'react';
import { Loader } from '#/AppComponents/Loader';

const DatePickerScreen = lazy(() => import('./SearchCard/DatePickerScreen'));
const PassengerScreen = lazy(() => import('./SearchCard/PassengerScreen'));
const CurrencyScreen = lazy(() => import('./SearchCard/CurrencyScreen'));
const StationScreen = lazy(() => import('./SearchCard/StationScreen'));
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

export const hasSubScreen = (hash: string) => screens[hash] !== undefined;

/** Fills the window in place of the home screen; one step back in the history closes it. */
export const SubScreen = ({ hash }: { hash: string }) => <Suspense fallback={<Loader />}>{screens[hash]}</Suspense>;
