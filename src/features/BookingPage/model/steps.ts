import { navigation } from '#/platform/navigation';

/** Or one of the pages behind it. */
export const isConfirmationPage = (path: string) => path.startsWith('/booking/confirmation');

export const travellerPage = (passengerKey: string) => `/booking/editTraveller?passengerKey=${passengerKey}`;

/** Shows the next form in the place of the one that is done, so that a step back never leads through all of them. */
export const showInPlace = (path: string) => navigation.replace(path);

export const backToTravellers = () => navigation.backTo('/booking');
