/*
 * Maps the hash of the address to the screen that takes the place of home. One table answers both
 * whether a hash has a screen and which element to render, and a loader shows while that screen's
 * code arrives.
 */
import { type ReactElement, Suspense } from 'react';
import { lazyScreen } from '#/components/lazyScreen';
import { Loader } from '#/shared/Loader';

const DatePickerScreen = lazyScreen(() => import('./SearchCard/DatePickerScreen'));
const PassengerScreen = lazyScreen(() => import('./SearchCard/PassengerScreen'));
const CurrencyScreen = lazyScreen(() => import('./SearchCard/CurrencyScreen'));
const StationScreen = lazyScreen(() => import('./SearchCard/StationScreen'));
const SpinWheel = lazyScreen(() => import('#/features/Games/SpinWheel'));
const ProfileWebview = lazyScreen(() => import('./ProfileWebview'));
const ContactUs = lazyScreen(() => import('#/shared/ContactUs'));

/**
 * Keys include the # and match by exact case. Both station screens are the same component; the key
 * on the second makes React mount it afresh when the hash goes from one to the other, where it
 * would otherwise keep the first one's state.
 */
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

/** The search's editors come first: they are the likeliest. */
export const subScreens = [
  StationScreen,
  DatePickerScreen,
  PassengerScreen,
  CurrencyScreen,
  ContactUs,
  SpinWheel,
  ProfileWebview,
];

/**
 * Ask this before rendering SubScreen, which shows nothing for an unknown hash.
 */
export const hasSubScreen = (hash: string) => screens[hash] !== undefined;

/** Fills the window in place of the home screen; one step back in the history closes it. */
export const SubScreen = ({ hash }: { hash: string }) => <Suspense fallback={<Loader />}>{screens[hash]}</Suspense>;
