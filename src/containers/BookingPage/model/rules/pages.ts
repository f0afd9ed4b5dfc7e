export const CONFIRMATION_PAGE = '/booking/confirmation';

export const isConfirmationPage = (path: string) => path.startsWith(CONFIRMATION_PAGE);
