import { navigation } from '#/platform/navigation';

/** Or one of the pages behind it. */
export const isConfirmationPage = (path: string) => path.startsWith('/booking/confirmation');

/** The `state` of links from the travellers' page: it lies one step behind the page that they open. */
export const nearTravellers = { isNearTravellers: true };

export const travellerPage = (passengerKey: string) => `/booking/editTraveller?passengerKey=${passengerKey}`;

/** Shows the next form in the place of the one that is done, so that a step back never leads through all of them. */
export const showInPlace = (path: string) => navigation.replace(path, navigation.location().state);

export function backToTravellers() {
  if (navigation.location().state?.isNearTravellers) navigation.goBack();
  else navigation.replace('/booking');
}
