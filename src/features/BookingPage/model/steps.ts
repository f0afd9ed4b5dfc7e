import { navigation } from '#/platform/navigation';

/** Or one of the pages behind it. */
export const isConfirmationPage = (path: string) => path.startsWith('/booking/confirmation');

export const travellerPage = (passengerKey: string) => `/booking/editTraveller?passengerKey=${passengerKey}`;

export const backToTravellers = () => navigation.backTo('/booking');
